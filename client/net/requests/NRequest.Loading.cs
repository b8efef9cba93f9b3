/*
 * Fills the game's packages after the login. RequestLoadCacheData first asks for the common user
 * data, which HandleCommonUserData spreads over NGlobal.MGame through the Take methods, and only
 * then sends the remaining requests together. The callback of the last of these lets the caller go
 * on, and the red points are asked for after that. Many parts that a reply lacks become empty
 * objects, which clears what was stored before, while some single values are kept instead.
 */
namespace Client.Net;

/// <summary>What is loaded between the login and the first scene after it.</summary>
public static partial class NRequest
{
    /// <summary>
    /// Loads all that the lobby needs. The lobby's connection answers in the order of the requests, so the last answer means that all have come.
    /// </summary>
    public static void RequestLoadCacheData(Callback callback)
    {
        NManagerAnalytics.Instance.EventAppsFlyer("load_cache", limit: true);
        // The other requests wait in this callback, so the common data is already stored when they
        // are sent.
        RequestCommonUserData(() =>
        {
            var game = NGlobal.MGame;
            // The empty callbacks are deliberate: each answer stores itself, and only the last
            // request reports back.
            RequestOpenTreasurePage(() => { });
            RequestSyncRankingAwards((int)RankingType.ALL_DEMON_TOWER, () => { });
            game.LevelElitePackage.LoadData(() => { });
            game.LevelNightmarePackage.LoadData(() => { });
            RequestSyncEvent(() => { });
            RequestSyncOperActivity();
            // Has to stay the last request of this group. One sent after it could still be
            // unanswered when the callback runs.
            SyncLocalPlayerEventRequest(() =>
            {
                NGlobal.MIntro?.Init();
                callback();
                // Comes after the callback, so the player's way into the game doesn't wait for
                // these answers.
                NManagerNet.Instance.Look(RequestRedPoints);
            });
            // Runs as soon as the requests above are sent, not when their answers have come.
            NManagerGameCenter.Instance.InitAchievement();
        });
    }

    /// <summary>What only red points want to know at once. A server that refuses it lets the player in all the same.</summary>
    private static void RequestRedPoints()
    {
        // The login doesn't tell what heroes wear, so all of them would seem to lack what lies in the bag.
        RequestCardInfoList(null);
        // The broadcast sits in the callback so that listeners look only once the answer is there.
        RequestShenShouInfo(static () => NForestRoot.Broadcast("_treasureTalent"));
        RequestSyncRankingAwards((int)RankingType.SUM_REGISTER, static () => NForestRoot.Broadcast("_dailyCheckPoint"));
    }

    public static void RequestCommonUserData(Callback callback) =>
        Send(Rpcs.CommonUserData, new() { LevelType = LevelType.ELTypeOrdinary }, reply =>
        {
            HandleCommonUserData(reply);
            callback();
        });

    /// <summary>Loads packages one after the other.</summary>
    public static void LoadCache(int index, List<NDataPackage> cacheList, Callback overDelegate)
    {
        // Each package's callback starts the next one. With three packages, indexes 0, 1 and 2
        // load in turn, and index 3 equals the count and ends the chain. An empty list ends it at
        // once. A package that doesn't call back stops the chain, and the list must not change
        // meanwhile.
        if (index < cacheList.Count)
            cacheList[index].LoadData(() => LoadCache(index + 1, cacheList, overDelegate));
        else
            overDelegate();
    }

    private static void HandleCommonUserData(CommonUserDataResponse reply)
    {
        // An empty message stands in for each missing one, so the handlers need no null check and
        // replace old data by nothing.
        HandleSyncConfig(reply.ConfigInfos ?? new());
        HandleStuffInfo(reply.StuffInfos ?? new());
        HandleCardInfo(reply.CardInfos ?? new());
        HandleLevelData(reply.LevelInfos ?? new(), LevelType.ELTypeOrdinary);
        HandleSyncUserReward(reply.TaskInfos ?? new());
        HandleSyncVipShop(reply.SyncVipShop ?? new());
        // Picks the overload for the whole reply, not the one that stores a single hero's growth.
        TakeGrowth(reply);
        TakeModes(reply);
        TakeActivities(reply);
        TakeFlags(reply);
        JoinChat(reply);
    }

    private static void TakeGrowth(CommonUserDataResponse reply)
    {
        var game = NGlobal.MGame;
        HandlePlayerRuneInfo(reply.SyncPlayerRuneMsg ?? new());
        HandleSyncTalent(reply.TalentInfo ?? new());
        game.WeaponPackage.Init(reply.ActorWeaponInfo ?? new());
        // Nothing about the beasts is stored here; RequestRedPoints asks for them later.
        game.ShenShouPackage.isLoad = false;
        game.IsOpenInspire = reply.IsOpenInspire;
        game.IsResetSenvenStar = reply.IsResetSenvenStar;
    }

    private static void TakeModes(CommonUserDataResponse reply)
    {
        var game = NGlobal.MGame;
        HandleNightmareDailyCount(reply.NightmareDailyCount);
        // Stars are stored only if they came; otherwise the package keeps what it has.
        if (reply.ThreeStarData is { } stars)
            game.LevelInfoPackage.InitLevel3StarData(stars);
        TakeTapGame(reply.LevelInfos ?? new());

        // The server counts the uses, but the game keeps what is left: with a maximum of 10 and 3
        // used, FPVPRewardNum becomes 7. A missing message gives 0 for both.
        var fair = reply.FairBattaleMes ?? new();
        (game.FPVPRewardMaxNum, game.FPVPRewardNum) = (fair.FairBattaleMaxCount, fair.FairBattaleMaxCount - fair.FairBattaleUseCount);
        (game.CrossServerPvpStartTime, game.CrossServerPvpEndTime) = (reply.CrossServerPvpStartTime, reply.CrossServerPvpEndTime);
        (game.CrossServerMasterGameStartTime, game.CrossServerMasterGameEndTime) = (reply.ZhengbaGameStartTime, reply.ZhengbaGameEndTime);
        game.CanMasterPvpInvitationStatus = reply.InvitationStatus;
        game.MasterPvpRankHistoryHightest = reply.HistoryHightestMasterPvpRank;

        game.GuildPackage.TodayMercenaryCount = reply.UserMercenaryCount;
        game.PataPackage.LastDemonTowerLayer = reply.LastDemonTowerLayer;
        // The tower's state lies inside the config message, so either of the two may be missing.
        game.PataPackage.SetData(reply.ConfigInfos?.SyncDemonTower ?? new());
        game.junglingEndTime = [.. reply.JunglingEndTime];
        game.ancilentStatusList = [.. reply.AncientStatus];
        foreach (var status in reply.AncientStatus)
            game.AncientPackage.SetProgress(status);
    }

    /// <summary>The game of tapping that a won level may have opened.</summary>
    private static void TakeTapGame(LevelDataResponse levels)
    {
        var game = NGlobal.MGame;
        // A missing random value switches the game off, while the number, gold and diamonds below
        // keep their old values when their fields are missing.
        game.canPlay = levels.HasRandomValue;
        game.randomNum = levels.HasRandomValue ? levels.RandomValue : game.randomNum;
        game.smallgameGold = levels.HasCanGetGold ? levels.CanGetGold : game.smallgameGold;
        game.smallgameDiamond = levels.HasCanGetRmb ? levels.CanGetRmb : game.smallgameDiamond;
        // Turns a remaining time into a point on the server's clock: 30 left at 1000 gives 1030.
        // With 0 left, the old end stays.
        game.canPlayTime = levels.LastTime > 0 ? (int)(game.ServerTime() + levels.LastTime) : game.canPlayTime;
    }

    private static void TakeActivities(CommonUserDataResponse reply)
    {
        var game = NGlobal.MGame;
        game.ProductPackage.InitProduct(reply.ProductInfo, reply.MonthlyCardInfo, reply.LifeLongCard, reply.WeekCardInfo);
        game.ProductPackage.RechargeedDiamond = reply.DailyRechargeDiamond;

        var ceremony = game.CeremonyPackage;
        var week = reply.CeremonyInfo ?? new();
        (ceremony.CeremonyLastTime, ceremony.curCeremonyType) = (week.CeremonyLastTime, (int)week.CeremonyType);
        ceremony.InitCeremonys(reply.SyncCeremony?.CeremonyStates ?? []);
        ceremony.m_ceremonyActivity = reply.CeremonyActivity ?? new();

        var comeback = game.PlayerReturnPackage;
        comeback.ReturnLastTime = reply.UserReturnLastTime;
        comeback.syncReturn = reply.SyncReturn ?? new();
        // Reads the field set just above, which is never null at this point, so that line must
        // come first.
        comeback.InitPlayersReturns(comeback.syncReturn.CeremonyStates);
        comeback.isPopUpUserReturn = reply.IsPopUpUserReturn;

        game.SkinoperActivityPackage.isMonthOperActivity = reply.IsMonthOperActivity;
        game.ActivityPackage.InitGrowthPlan(reply.GrowthPlanData ?? new());
        game.ActivityPackage.InitGrowingFunds(reply.GrowthFoundationData);
        game.WishingWellPackage.SyncWishingWellInfo(reply.WishingWellInfo?.WishingWellInfo ?? []);
        game.ChristmasData = reply.Christmas;
        // CdTime is a span that is added to the server's clock, so 600 at 1000 gives 1600. Without
        // the message ChristmasData becomes null, but the old time stays.
        game.ChristmasTime = reply.Christmas is { } christmas ? christmas.CdTime + game.ServerTime() : game.ChristmasTime;

        TakeDayPoints(reply.PlayerCurrentActivity);
    }

    private static void TakeFlags(CommonUserDataResponse reply)
    {
        var game = NGlobal.MGame;
        game.OpenEarly = reply.OpenEarly;
        game.RewardVipDaily = reply.RewardedVipDaily;
        // Stored the other way round: true as long as the server has not marked the mall as synced
        // today.
        game.FirstLoginShop = !reply.IsSyncMallToday;
        game.GamePackage.InitPushTag(reply.IsFirstPushStr);
        game.IsChangeName = reply.UpdatedNickNameCount;
        // Without this check a missing field would overwrite the stored factor with its default.
        if (reply.HasAppsflyerPayFactor)
            game.AppsflyerPayFactor = reply.AppsflyerPayFactor;
        game.FriendsPackage.IsCanReceiveGift = reply.IsHasGift;
        game.FriendsPackage.IsHaveAskForGift = reply.IsHasAskForGift;
        game.bHeroFinderRedPoint = reply.IsHaveReceiveDice;
        game.isStormLandPoint = reply.StormLandPoint;
        game.isRemainsShow = reply.IsShow;
    }

    /// <summary>The chat has its own connection, so nothing waits for it.</summary>
    private static void JoinChat(CommonUserDataResponse reply)
    {
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.maxCompetitionShenShouInfo = reply.MaxCompetitionShenShouInfo ?? new();
        // Sets IsOpenChat to false until the chat's own reply admits the player, so loading can
        // finish while the chat is still closed.
        StartLoginChatRequest(chat.GetUserId(), () => { });
    }
}
