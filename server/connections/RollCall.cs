namespace Server;

/// <summary>
/// Finds out who is still there among those who fight with others. A connection can die without a word, and nobody should
/// wait for minutes until that is noticed.
/// </summary>
internal sealed class RollCall : IDisposable
{
    private static readonly TimeSpan Often = TimeSpan.FromSeconds(1);

    private readonly TimeSpan _patience;
    private readonly Timer _timer;
    private long _last = Environment.TickCount64;

    public RollCall(World world, Dispatcher dispatcher, TimeSpan patience)
    {
        _patience = patience;
        _timer = new(_ => _ = world.Rooms.IsEmpty && world.Fair.IsIdle ? Task.CompletedTask : dispatcher.Do(Look), null, Often, Often);
    }

    public void Dispose() => _timer.Dispose();

    private void Look(Call call)
    {
        // While this program itself stood still it heard nobody.
        long now = Environment.TickCount64;
        bool stoodStill = now - _last > 3 * Often.TotalMilliseconds;
        _last = now;
        if (stoodStill)
            return;

        long[] fighting =
        [
            .. call.World.Rooms.All.Where(static room => room.IsBusy).SelectMany(static room => room.Members),
            .. call.World.Fair.All.SelectMany(static match => match.Players),
        ];
        foreach (long player in fighting)
        {
            if (call.World.Presence.ShowOutSilent(Connection.Game, player, _patience))
                call.Lose(player, Pushes.TimeOutPushData, new() { UserId = player, ZoneId = ChatNames.Zone });
        }
    }
}
