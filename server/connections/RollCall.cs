namespace Server;

/// <summary>
/// Finds out whom those wait for in vain who fight together. A connection can die without a word, and nobody should wait for minutes
/// until that is noticed. Others are there, but don't go on.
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

        var rooms = call.World.Rooms.All.Where(static room => room.IsBusy).ToArray();
        var battles = rooms.Where(static room => room is { IsStarted: true, Members.Count: > 1 }).ToArray();
        foreach (var room in battles)
            room.Next.LeaveTogether(room, call.Uptime);

        var fighting = rooms.SelectMany(static room => room.Members).Concat(call.World.Fair.All.SelectMany(static match => match.Players));
        long[] missed =
        [
            .. fighting.Where(player => call.World.Presence.SilenceOf(Connection.Game, player) > patience),
            .. battles.SelectMany(room => room.Next.Late(room, call.Uptime)),
        ];
        foreach (long player in missed.Distinct())
        {
            call.World.Presence.ShowOut(Connection.Game, player);
            call.Lose(player, Pushes.TimeOutPushData, new() { UserId = player, ZoneId = ChatNames.Zone });
        }
    }
}
