namespace Client.Net;

/// <summary>Battles of a room: each member begins and ends them for itself, and gets a reward of its own.</summary>
public static partial class NRequest
{
    /// <param name="listcard">The heroes of all, in the order of their turns; the other lists tell whose each is.</param>
    public static void RequestMPVELevelStart(List<OwnedCardInfo> listcard, List<long> ids, List<string> names, List<int> zoneids, OwnedShenShouInfo sinfo)
    {
        var game = NGlobal.MGame;
        var request = new MPVELevelStartRequest
        {
            LevelId = game.SelectLevelID, LevelType = (int)game.SelectLevelType, RoomId = game.RoomID, SysBecomeID = game.SelectBecomeID,
        };
        Send(Rpcs.MPVELevelStart, request, reply =>
        {
            Take(hearts: reply.SyncHeart);
            var level = reply.LevelStartResponse ?? new();
            game.ManagerChatPackage.IsCanWorldInvite = true;
            StartGame(new()
            {
                gameType = EGameType.EGT_MPVE,
                playerCardInfo = listcard,
                userids = ids,
                usernames = names,
                zoneIds = zoneids,
                shenShouInfo = [sinfo],
                monsterDropList = [.. level.MonsterDrop],
                bossDropList = [.. level.BossDrop],
                playerTreasureProperty = level.CardTreasureProperty,
            });
            NGlobal.MBehavior.MPVPLevel();
        });
    }

    /// <param name="listinfos">The team that has fought, for the result to show.</param>
    public static void RequestMPVELevelEnd(bool bLevelClear, string sMD5, Callback<LevelEndData> callback, IReadOnlyList<OwnedCardInfo> listinfos)
    {
        var game = NGlobal.MGame;
        var field = NGlobal.MBattleField;
        var request = new MPVELevelEndRequest
        {
            LevelId = game.SelectLevelID,
            LevelClear = bLevelClear,
            ClearCount = field.CurrentRound,
            TotalCount = field.SumTurnCount,
            RoomId = game.RoomID,
            SysBecomeID = game.SelectBecomeID,
            UserData = sMD5,
        };
        Report(Rpcs.MPVELevelEnd, request, reply =>
        {
            var end = TakeLevelEnd(reply.LevelEndResponse ?? new());
            end.online = true;
            end.ownedCardInfo = end.oldOwnedCardInfo = [.. listinfos];
            if (reply.BecomeDailyCount is { } plays)
                Surprises.UpdateBecomeDailyCount(plays);
            end.mBecomeTreasureList = [.. reply.MBecomeTreasure];
            end.dailyOnlineCount = reply.DailyOnlineCount;
            callback(end);
        });
    }

    /// <summary>Asks how many battles the player has won with others today, and for the rewards of that.</summary>
    public static void MBecomeDailyRewardsStatue(Callback callback) => Send(Rpcs.MBecomeRewardsList, new(), reply =>
    {
        var room = NGlobal.MGame.MPVEPackage;
        if (reply.HasMBecomeCount)
            room.TodayOnlineCount = reply.MBecomeCount;
        room.MBecomeRewardList.Clear();
        room.MBecomeRewardList.AddRange(reply.MBecomeReward);
        callback();
    });

    public static void GetBecomeDailyRewards(int rewardId, Callback callback) => Send(Rpcs.MBecomeRewardsCollect, new() { RewardId = rewardId }, reply =>
    {
        Take(reply.CommonRewardRes);
        callback();
    });
}
