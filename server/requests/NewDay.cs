namespace Server;

/// <summary>What is done for a player whose day has ended: whatever was earned and not taken comes by letter. Each subject knows what that is.</summary>
internal static class DayEnd
{
    private const int LeftOfDay = 42, LeftOfEvents = 43;

    /// <summary>Comes before the new day begins, so that whatever counts by days still counts for the last one.</summary>
    public static void Settle(Call call)
    {
        call.Write(LeftOfDay,
        [
            .. TaskRequests.EndDay(call),
            .. GuildGiftRequests.LeftWelfare(call),
            .. GuildSpendingRequests.LeftShare(call),
            .. GuildErrandRequests.EndDay(call),
            .. StoreRequests.GiftOfDay(call),
            .. TaskRequests.LeftOfPasses(call),
            .. call.LeftOfMonthPackets(),
        ]);
        call.Write(LeftOfEvents, [.. EndedEvents.Close(call), .. call.EndWeeks()]);
        call.SendUnopenedChests(call.Player.Today);
    }
}
