namespace Server;

/// <summary>
/// Finds out who is still there among those who fight with others. A connection can die without a word, and nobody should
/// wait for minutes until that is noticed.
/// </summary>
internal sealed class RollCall(TimeSpan patience)
{
    /// <summary>It looks every second. After so many milliseconds without, the program has stood still.</summary>
    private const int LongestPause = 3000;

    private long _last = Environment.TickCount64;

    public void Look(Call call)
    {
        // While this program itself stood still it heard nobody.
        long now = Environment.TickCount64;
        bool stoodStill = now - _last > LongestPause;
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
            if (call.World.Presence.ShowOutSilent(Connection.Game, player, patience))
                call.Lose(player, Pushes.TimeOutPushData, new() { UserId = player, ZoneId = ChatNames.Zone });
        }
    }
}
