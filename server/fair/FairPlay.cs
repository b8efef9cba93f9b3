namespace Server;

/// <summary>How a fair match goes on: launches are handed out, both ends are compared, and somebody wins.</summary>
internal static class FairPlay
{
    private const int Over = 1, RivalGone = 2;

    public static void Play(this Call call, FairMatch match, BattleMes launch)
    {
        match.Add(launch);
        call.Tell(Pushes.ServerBattleMesPush, new() { CurrentTime = call.Now, NextTime = call.Now, BattleMes = launch }, match.Players);
    }

    /// <summary>Lets the next launch be made as soon as everybody who is there has seen the last one.</summary>
    /// <param name="player">Who has just come this far, if anybody.</param>
    public static void Settle(this Call call, FairMatch match, long? player = null)
    {
        if (match.Open != null)
        {
            // Somebody has come back while the other's turn runs.
            if (player is { } late)
            {
                call.Compare(match, late);
                call.Tell(Pushes.PlayNextPush, new(), late);
            }

            return;
        }

        long[] here = [.. match.Players.Where(one => !match.Gone.ContainsKey(one))];
        if (here.Length == 0 || !here.All(match.Done.Contains))
            return;

        match.Record = match.States.GetValueOrDefault(match.First) ?? match.States.GetValueOrDefault(here[0]);
        match.Open = call.Now;
        foreach (long one in here)
            call.Compare(match, one);
        call.Tell(Pushes.PlayNextPush, new(), here);
    }

    public static void Finish(this Call call, FairMatch match, long winner, bool left)
    {
        call.World.Fair.End(match);
        foreach (long player in match.Players)
        {
            bool won = player == winner;
            if (call.PlayerOf(player) is { } known && known.Today.FairMatches++ < call.Economy.Fair.PaidEachDay)
                call.Write(known, new Letter { Text = won ? call.Economy.Fair.WinMail : call.Economy.Fair.LossMail });
            call.Tell(Pushes.FairBattleLevelEndPush, new() { LevelEndResponse = new() { Result = won }, Result = won && left ? RivalGone : Over }, player);
        }
    }

    /// <summary>Both ends must stand alike to the last bit. One that doesn't takes over what is kept here.</summary>
    private static void Compare(this Call call, FairMatch match, long player)
    {
        if (match.Record is not { } record || !match.States.TryGetValue(player, out string? state) || state == record)
            return;

        call.World.Log.Write("fair match", $"Fair match {match.Id} differs after launch {match.Launches.Count}. Kept:\n{record}\nPlayer {player}:\n{state}");
        call.Tell(Pushes.GameData, new() { DataType = EGameDataType.ESyncData, Data = record, UUID = Guid.NewGuid().ToString() }, player);
    }
}
