namespace Server;

/// <summary>How a fair match goes on: launches are handed out, both ends are compared, and it ends.</summary>
internal static class FairPlay
{
    private const int Undecided = 0, Over = 1, RivalGone = 2;

    public static void Play(this Call call, FairMatch match, BattleMes launch)
    {
        match.Add(launch, call.Uptime);
        call.Tell(Pushes.ServerBattleMesPush, new() { CurrentTime = call.Now, NextTime = call.Now, BattleMes = launch }, match.Players);
    }

    /// <summary>Goes on as soon as everybody who is there has seen the last launch to its end and says the same of it.</summary>
    /// <param name="player">Who has just come this far, if anybody.</param>
    public static void Settle(this Call call, FairMatch match, long? player = null)
    {
        if (match.Open != null)
        {
            // Somebody has come back while the other's turn runs.
            if (player is not { } late)
                return;

            if (match.States[late] == match.Record)
                call.Tell(Pushes.PlayNextPush, new(), late);
            else
                call.BreakOff(match, match.Record!, match.States[late]);
            return;
        }

        long[] here = [.. match.Players.Where(one => !match.Gone.ContainsKey(one))];
        if (here.Length == 0 || !here.All(match.Done.Contains))
            return;

        // Nobody wins by a word of his own, so an end waits for whoever is gone.
        string[] states = [.. here.Select(one => match.States[one])];
        if (states.Distinct().Count() > 1)
        {
            call.BreakOff(match, states);
            return;
        }

        if (match.IsEnd(states[0]))
            return;

        match.Record = states[0];
        if (call.Uptime >= match.Ends)
        {
            call.Finish(match, match.Leader, left: false);
            return;
        }

        match.Open = call.Uptime;
        call.Tell(Pushes.PlayNextPush, new(), here);
    }

    /// <param name="winner">Null if nobody can tell who that is.</param>
    public static void Finish(this Call call, FairMatch match, long? winner, bool left)
    {
        call.World.Fair.End(match);
        foreach (long player in match.Players)
        {
            bool won = player == winner;
            int end = winner is null ? Undecided : won && left ? RivalGone : Over;
            // Whoever keeps others from winning shall not also use up what they are paid for in a day.
            if (winner != null && call.World.Players.Find(player) is { } known && known.Today.FairMatches++ < call.Economy.Fair.PaidEachDay)
                call.Write(known, new Letter { Text = won ? call.Economy.Fair.WinMail : call.Economy.Fair.LossMail });
            call.Tell(Pushes.FairBattleLevelEndPush, new() { LevelEndResponse = new() { Result = won }, Result = end }, player);
        }
    }

    /// <summary>Both ends compute the same to the last bit. If they differ, neither is believed, and nobody wins.</summary>
    private static void BreakOff(this Call call, FairMatch match, params string[] states)
    {
        var (one, other) = states[0].Split('\n').Zip(states[1].Split('\n')).FirstOrDefault(static lines => lines.First != lines.Second, (First: states[0], Second: states[1]));
        call.World.Log.Write("fair match", $"Fair match {match.Id} differs after launch {match.Launches.Count}: {one} isn't {other}");
        Umpire.KeepApart(call, match);
        call.Finish(match, null, left: false);
    }
}
