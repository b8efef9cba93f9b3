/*
 * Gives each reward of the growth plan once, by days of play, and each entry of a bought fund
 * once, by level. What was taken is kept in the player's GrowthPlan and in the store's FundsPaid,
 * and is noted there before the award is given.
 */
namespace Server;

/// <summary>Rewards for days of play, and funds that a player buys once and that pay with his level.</summary>
internal static class GrowthRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetGrowthPlan, TakePlanReward);
        table.Add(Rpcs.SyncGrowthFoundation, (call, _) => new SyncGrowthFoundationResponse { GrowthFoundationData = { Funds(call) } });
        table.Add(Rpcs.GetGrowthFoundation, TakeFundReward);
    }

    public static GrowthPlanData Plan(Call call) => new() { TotalLoginDays = call.Player.DaysHere, CompletedIds = { call.Player.GrowthPlan } };

    /// <summary>
    /// The type is the place of the fund in the list, counted from 1, so changing their order
    /// changes what the client sees.
    /// </summary>
    public static IEnumerable<GrowthFoundationData> Funds(Call call) => call.Economy.Funds.Select((fund, i) => new GrowthFoundationData
    {
        Type = i + 1,
        ProductId = fund.Product,
        CanBuyCount = call.Player.Store.Bought.GetValueOrDefault(fund.Product),
        CountDatas = { fund.Entries.Select(entry => new GrowthFoundationCountData { Id = entry, Count = Left(call, fund, entry) }) },
    });

    private static GetGrowthFoundationResponse TakeFundReward(Call call, GetGrowthFoundationRequest request)
    {
        var row = call.Rules.GrowthFunds[request.Id];
        // An entry that belongs to no fund makes First throw.
        var fund = call.Economy.Funds.First(fund => fund.Entries.Contains(row.Id));
        if (call.Player.Level < row.Number("TARGET") || Left(call, fund, row.Id) == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"entry {row.Id} of {fund.Product}");

        call.Player.Store.FundsPaid.Add(row.Id);
        call.Give(Awards.Of(row.Numbers("AWARD")));
        // The count is 0 without asking Left again, as the entry was just marked as paid.
        return new GetGrowthFoundationResponse { CountDatas = new() { Id = row.Id, Count = 0 }, CommonRes = call.Gains() };
    }

    private static GetGrowthPlanResponse TakePlanReward(Call call, GetGrowthPlanRequest request)
    {
        var plan = call.Rules.GrowthPlan[request.GrowthPlanId];
        // The days are compared first, so a request that comes too early adds nothing. Add returns
        // false for a plan already taken, which refuses it a second time.
        if (call.Player.DaysHere < plan.Number("TARGET") || !call.Player.GrowthPlan.Add(plan.Id))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"growth plan {plan.Id}");

        call.Give(Awards.OfPlan(plan));
        return new GetGrowthPlanResponse { CommonRes = call.Gains() };
    }

    /// <summary>
    /// Either 1 or 0: an entry is there once its fund was bought, until it is paid.
    /// </summary>
    private static int Left(Call call, Fund fund, int entry) =>
        call.Player.Store.Bought.ContainsKey(fund.Product) && !call.Player.Store.FundsPaid.Contains(entry) ? 1 : 0;
}
