namespace Server;

/// <summary>A place in the arena of three teams brings something with every full hour. It gathers until it is taken.</summary>
internal static class HourlyRewardRequests
{
    private const int Hour = 3600;
    private const int MostHours = 24;

    public static void Add(RequestTable table) => table.Add(Rpcs.GetCumulativeRewards, (call, _) =>
    {
        CountHours(call);
        Award[] gathered = [.. Gathered(call)];
        if (gathered.Length == 0)
            throw new RefusedException(ErrorCode.AWARD_NOT_CONDITIONS);

        Arena.Trio.Record(call.Player).PaidHour = HoursOf(call);
        call.Give(gathered);
        return new() { SubCDSec = (int)(Hour - OnTheWall(call) % Hour), Rewards = call.Gains() };
    });

    /// <summary>Hours count from the first visit on.</summary>
    public static void CountHours(Call call)
    {
        var record = Arena.Trio.Record(call.Player);
        // The clock may have been set back since.
        if (record.PaidHour == 0 || record.PaidHour > HoursOf(call))
            record.PaidHour = HoursOf(call);
    }

    public static IEnumerable<Award> Gathered(Call call)
    {
        int rank = Arena.Trio.RankOf(call), hours = (int)Math.Min(MostHours, HoursOf(call) - Arena.Trio.Record(call.Player).PaidHour);
        var row = call.Rules.RankingAwards.FirstOrDefault(row => row.Number("RANKING_TYPE") == (int)RankingType.APVP_CUMULATIVE_REWARD
            && rank >= row.Number("RANK_UP") && rank <= row.Number("RANK_DOWN"));
        return hours == 0 || row is null ? [] : Awards.Of(row.Numbers("AWARD")).Select(award => award with { Count = award.Count * hours });
    }

    private static long HoursOf(Call call) => OnTheWall(call) / Hour;

    /// <summary>Hours are full when clocks say so; some zones are half an hour off. Summer time changes nothing.</summary>
    private static long OnTheWall(Call call) => call.Now + call.ZoneSeconds % Hour;
}
