/*
 * Sends requests about rankings, tasks and videos, and stores what the replies say before the
 * caller's callback runs, so that the callback sees the new state; GetReciveAdRewardRequest alone
 * stores nothing and passes its reply straight on. Waiting ranking rewards lie in the packages of
 * NGlobal.MGame: a list for SUM_REGISTER, and for three ladders a dictionary that WaitingAwards
 * picks. MarkTower derives the tower's dot from its dictionary, so it has to run after each
 * change.
 */
namespace Client.Net;

/// <summary>The rewards of rankings, tasks and videos.</summary>
public static partial class NRequest
{
    private const string NothingToCollect = "2041";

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
            // WaitingAwards gives null for this type, so its ids have to leave the sign-in list
            // here.
            if (type == RankingType.SUM_REGISTER)
                NGlobal.MGame.SignInPackage.SignInRewardIDs.Remove(id);
            WaitingAwards(type)?.Remove(id);
            MarkTower();
            callback(reply.Res ?? new());
        });

    /// <summary>Takes the reward of a task. The callback learns whether the player has it now.</summary>
    public static void RequestActivityGetAward(int sysActivityId, Callback<bool, PlayerInfo?> callback) =>
        Send(Rpcs.ActivityGetReward, new() { SysActivityId = sysActivityId }, reply =>
        {
            // Taken before the result is checked, so stacks and hearts that come with a refusal
            // count too.
            Take(stacks: reply.StuffInfos, hearts: reply.SyncHeart);
            // A reply without points must not overwrite those known so far.
            if (reply.HasPlayerCurrentActivity)
                TakeDayPoints(reply.PlayerCurrentActivity);

            if (reply.Result == ActivityErrorCode.NONE_ACITIVTY_ERROR)
            {
                // The player's record isn't stored here; applying it is left to the callback.
                callback(true, reply.PlayerInfo);
                return;
            }

            // On a refusal the task's state is corrected first, so the callback already finds it;
            // the tip with the server's error code comes last.
            NGlobal.MTask?.UpdateTaskState(reply.ActivityState ?? new());
            callback(false, null);
            Views.Tip(NothingToCollect, (int)reply.Result);
        });

    /// <summary>Asks how many videos with a reward are left today.</summary>
    public static void GetAdInfoRequest(Callback callback) => Send(Rpcs.AdInfo, new(), reply =>
    {
        var game = NGlobal.MGame;
        (game.LastLookADTime, game.HasLookCount, game.TotalLookCount) = (reply.LastLookAdTime, reply.HasLookCount, reply.TotalCanLookCount);
        callback();
    });

    public static void GetReciveAdRewardRequest(Callback<ReciveAdRewardResponse> callback) =>
        Send(Rpcs.ReciveAdReward, new(), reply => callback(reply));

    private static void TakeDayPoints(int points)
    {
        // The points go to the task manager, if there is one, and in any case to the goals of
        // BehaviorPackage.
        NGlobal.MTask?.TaskActivityCurrentState = points;
        NGlobal.MGame.BehaviorPackage.UpdateBehavior((int)ActivityType.ACTIVITY_DAY_COUNT, NIntent.With(("count", points)));
    }

    private static void TakeRankingAwards(RankingType type, IEnumerable<int> ids)
    {
        // Drops ids below 1 and repeats, so [0, 5, 5, 7] becomes [5, 7]. A repeat would make the
        // Add below throw.
        int[] waiting = [.. ids.Where(static id => id > 0).Distinct()];
        if (type == RankingType.SUM_REGISTER)
        {
            NGlobal.MGame.SignInPackage.SignInRewardIDs.Clear();
            NGlobal.MGame.SignInPackage.SignInRewardIDs.AddRange(waiting);
        }
        else if (WaitingAwards(type) is { } known)
        {
            // The reply replaces the whole set, so ids that it no longer names disappear. The keys
            // carry the ids; the value is 1 for each.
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
    /// Computed from the count and not switched by hand, so it can follow a change to any ranking.
    /// </summary>
    private static void MarkTower() => NGlobal.MGame.PataPackage.DemonTowerDot = NGlobal.MGame.PataPackage.SyncPataAwardsId.Count > 0;
}
