/*
 * Loads rankings and keeps the ids of the rewards that wait for the player. Replies are written
 * into the packages before the callback runs, so a caller finds the new state there. Sign-in ids
 * have a list of their own, and three ladders keep theirs as dictionary keys. A change to them
 * ends in MarkTower, which works out the tower's dot anew.
 */
namespace Client.Net;

/// <summary>Rankings, and what reaching a rank brings.</summary>
public static partial class NRequest
{
    /// <summary>Loads a ranking.</summary>
    public static void AllRankingRequest(int rankingType, Callback<RankingResponse> callback) =>
        Send(Rpcs.Ranking, new() { Type = rankingType }, reply =>
        {
            NGlobal.MGame.RankPackage.SetRankDataByType(rankingType, reply);
            callback(reply);
        });

    /// <summary>Asks which rewards of a ranking wait for the player.</summary>
    public static void RequestSyncRankingAwards(int rankType, Callback callBack) =>
        Send(Rpcs.SyncRankingAward, new() { RankingType = (RankingType)rankType }, reply =>
        {
            TakeRankingAwards((RankingType)rankType, reply.RankingAwardId);
            callBack();
        });

    public static void RequestRewardRankingAward(int id, RankingType type, Callback<CommonRewardRes> callback) =>
        Send(Rpcs.RewardRankingAward, new() { RankingAwardId = id, RankingType = type }, reply =>
        {
            // WaitingAwards is null for signing in, so that type needs its own removal. One Remove
            // is enough, as the ids were stored without duplicates.
            if (type == RankingType.SUM_REGISTER)
                NGlobal.MGame.SignInPackage.SignInRewardIDs.Remove(id);
            WaitingAwards(type)?.Remove(id);
            MarkTower();
            callback(reply.Res ?? new());
        });

    private static void TakeRankingAwards(RankingType type, IEnumerable<int> ids)
    {
        // The other two ladders tell all that waits as it is.
        bool hasGaps = type is RankingType.SUM_REGISTER or RankingType.APVP_RANKING;
        // For the types with gaps, 3, 0, 5, 3 becomes 3, 5; for the others a 0 stays. Distinct is
        // needed too, since Add below throws on a key that is already there.
        int[] waiting = [.. ids.Where(id => id > 0 || !hasGaps).Distinct()];
        if (type == RankingType.SUM_REGISTER)
        {
            NGlobal.MGame.SignInPackage.SignInRewardIDs.Clear();
            NGlobal.MGame.SignInPackage.SignInRewardIDs.AddRange(waiting);
        }
        else if (WaitingAwards(type) is { } known)
        {
            // Rewards that no longer wait disappear by this, and Add can't meet an old key.
            known.Clear();
            foreach (int id in waiting)
                known.Add(id, 1);
        }

        MarkTower();
    }

    /// <summary>The rewards of a ladder that the player hasn't taken yet.</summary>
    private static Dictionary<int, int>? WaitingAwards(RankingType type) => type switch
    {
        RankingType.COMPETITION_RANKING => NGlobal.MGame.CompetionPackage.SyncAwardsId,
        RankingType.ALL_DEMON_TOWER => NGlobal.MGame.PataPackage.SyncPataAwardsId,
        RankingType.APVP_RANKING => NGlobal.MGame.APvpPackage.SyncAPvpAwardsId,
        _ => null,
    };

    /// <summary>
    /// Taken from the count each time, so the dot goes out with the last tower reward.
    /// </summary>
    private static void MarkTower() => NGlobal.MGame.PataPackage.DemonTowerDot = NGlobal.MGame.PataPackage.SyncPataAwardsId.Count > 0;
}
