/*
 * Hands out awards for signing in, for the tower and for the best rank in either arena.
 * RankingAwards finds what a player has earned and not yet taken; the arena pages show that list,
 * and TakeAward checks against the same list before it gives anything. What has been taken is
 * remembered in the player's own RankingAwards.
 */
namespace Server;

/// <summary>What reaching a number or a rank brings, once each.</summary>
internal static class RankingAwardRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncRankingAward, (call, request) => new() { RankingAwardId = { call.RankingAwards(request.RankingType) } });
        table.Add(Rpcs.RewardRankingAward, TakeAward);
    }

    /// <summary>Those that the player has earned and not yet taken.</summary>
    public static IEnumerable<int> RankingAwards(this Call call, RankingType type) =>
        from award in call.Rules.RankingAwards
        where award.Number("RANKING_TYPE") == (int)type && IsEarned(call.Player, type, award) && !call.Player.RankingAwards.Contains(award.Id)
        select award.Id;

    private static RewardRankingAwardResponse TakeAward(Call call, RewardRankingAwardRequest request)
    {
        // One check covers an unknown award, one of another type, one not yet earned and one
        // already taken.
        if (!call.RankingAwards(request.RankingType).Contains(request.RankingAwardId))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"award {request.RankingAwardId} doesn't wait");

        // From here on the list leaves this award out, so a second request for it is refused.
        call.Player.RankingAwards.Add(request.RankingAwardId);
        call.Give(Awards.Of(call.Rules.RankingAwards[request.RankingAwardId].Numbers("AWARD")));
        return new() { Res = call.Gains() };
    }

    /// <summary>
    /// The columns change their meaning with the type: sign-ins have to reach RANK_UP and the tower
    /// RANK_DOWN, while in the arenas RANK_DOWN is the worst rank that will do. Other types in the
    /// same table, such as the hourly reward, are never earned here.
    /// </summary>
    private static bool IsEarned(Player player, RankingType type, Row award) => type switch
    {
        RankingType.SUM_REGISTER => player.SignIns.Ever >= award.Number("RANK_UP"),
        RankingType.ALL_DEMON_TOWER => player.HighestStorey >= award.Number("RANK_DOWN"),
        RankingType.COMPETITION_RANKING => HasReached(Arena.Solo.Record(player), award),
        RankingType.APVP_RANKING => HasReached(Arena.Trio.Record(player), award),
        _ => false,
    };

    /// <summary>
    /// A smaller rank is better, and 0 means no visit yet. With RANK_DOWN at 100, a best rank of 40
    /// earns the award, while 150 and 0 don't. Since the best rank counts, falling back later loses
    /// nothing.
    /// </summary>
    private static bool HasReached(ArenaRecord arena, Row award) => arena.Best > 0 && arena.Best <= award.Number("RANK_DOWN");
}
