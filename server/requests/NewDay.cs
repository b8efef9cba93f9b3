namespace Server;

/// <summary>How a day begins for a player: with the first request of it.</summary>
internal static class NewDay
{
    public const int LetterText = 42;

    public static void Begin(Call call)
    {
        var player = call.Player;
        player.Battle?.LastDay ??= player.Today;
        // Newcomers have no day behind them.
        if (player.Today.Day > 0)
            EndLast(call);

        player.Today = new Today { Day = call.Today };
        player.DaysHere++;
        call.BeginWeek();
        RemainsRequests.Rest(call);
    }

    /// <summary>
    /// Whatever was earned and not taken comes by letter. Each subject knows what that is. The player's last day is still there, so that
    /// whatever counts by days counts for that one.
    /// </summary>
    private static void EndLast(Call call)
    {
        call.Write(LetterText,
        [
            .. TaskRequests.EndDay(call),
            .. GuildGiftRequests.LeftWelfare(call),
            .. GuildSpendingRequests.LeftShare(call),
            .. GuildErrandRequests.EndDay(call),
            .. VipRequests.GiftOfDay(call),
            .. TaskRequests.LeftOfPasses(call),
            .. call.LeftOfMonthPackets(),
            .. EndedEvents.Close(call),
            .. call.EndWeeks(),
        ]);
        call.SendUnopenedChests(call.Player.Today);
        call.KeepMasteredGoals();
        call.KeepMasteredSteps();
    }
}
