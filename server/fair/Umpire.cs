namespace Server;

/// <summary>Watches the clock of fair matches: of turns, of those who are gone, and of the whole match.</summary>
internal static class Umpire
{
    /// <summary>A little longer than players see, so that a launch of the last moment still counts.</summary>
    private const int TurnSeconds = 18;

    private const int ReturnSeconds = 90;

    /// <summary>So long one player waits until the other has loaded the battle, or seen a launch to its end.</summary>
    private const int LongestWait = 60;

    /// <summary>So long nobody plays from an address whose player has let a match wait in vain for its beginning, and two whose games disagreed don't meet.</summary>
    public const int BarredSeconds = 300;

    public static void Look(Call call)
    {
        // The end of a match brings letters, so it waits while the disk is full.
        if (!call.World.Players.HasSpace)
            return;

        FairRequests.PairUp(call);
        foreach (var match in call.World.Fair.All)
            Look(call, match);
    }

    /// <summary>The asking player gives a match up. One who did so again and again would take the opponents of all others, who would never meet.</summary>
    public static void CountGivenUp(Call call, FairMatch match)
    {
        long rival = match.Other(call.Player.Id);
        bool isWasted = match.Launches.Count < match.Players.Length && !match.Gone.ContainsKey(rival) && IsAmongStrangers(call, match);
        if (isWasted && !call.World.Fair.GivenUp.TryTake(call.Player.Household(), 1, call.Now))
            Bar(call, [call.Player.Id]);
    }

    /// <summary>
    /// Nobody can tell whose game was wrong. But one who always says something else, and waits first for the next match, would take everybody's opponent.
    /// </summary>
    public static void KeepApart(Call call, FairMatch match)
    {
        if (IsAmongStrangers(call, match))
            call.World.Fair.Apart[Households(call, match.Players)] = call.Uptime + BarredSeconds;
    }

    public static bool AreApart(Call call, long[] players) => call.World.Fair.Apart.GetValueOrDefault(Households(call, players)) > call.Uptime;

    private static string Households(Call call, long[] players) => string.Join(' ', players.Select(player => call.World.Players.Find(player)?.Household()).Order());

    private static void Look(Call call, FairMatch match)
    {
        foreach (long player in match.Players)
        {
            if (call.World.Presence.Reaches(Connection.Game, player))
                match.Return(player, call.Uptime);
            else if (match.Gone.TryAdd(player, call.Uptime))
                call.Tell(Pushes.ClientCloseConnectData, new() { UserId = player, ZoneId = ChatNames.Zone }, match.Other(player));
        }

        var gone = match.Gone.Where(gone => call.Uptime - gone.Value > ReturnSeconds).Select(static gone => gone.Key);
        long[] missed = [.. gone, .. call.Uptime - match.Waits > LongestWait ? match.Awaited : []];
        if (missed.Length > 0)
        {
            if (match.Launches.Count == 0 && IsAmongStrangers(call, match))
                Bar(call, missed);
            call.Finish(match, missed is [var one] ? match.Other(one) : null, left: true);
        }
        else if (call.Uptime >= match.Ends + (match.Open is null ? LongestWait : 0))
            call.Finish(match, match.Leader, left: false);
        else if (match.Open is { } open && call.Uptime - open > TurnSeconds && match.Turn is { } turn)
            call.Play(match, new() { PlayNum = match.Launches.Count + 1, ItemIndex = match.TurnPlace, AttckUserId = turn });
        else if (match.Open is null && match.Ready.Count == match.Players.Length)
            call.Settle(match);
    }

    /// <summary>Whoever plays against a companion, or somebody at the same address, keeps nobody else waiting.</summary>
    private static bool IsAmongStrangers(Call call, FairMatch match) =>
        !Array.Exists(match.Players, call.World.CompanionPlayers.Contains)
        && match.Players.Select(player => call.World.Players.Find(player)?.Address).Distinct().Count() > 1;

    private static void Bar(Call call, long[] missed)
    {
        foreach (string address in missed.Select(player => call.World.Players.Find(player)?.Address).OfType<string>())
            call.World.Fair.Barred[address] = call.Uptime + BarredSeconds;
    }
}
