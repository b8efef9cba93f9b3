namespace Client.Net;

/// <summary>What the player has, as the server knows it.</summary>
public static partial class NRequest
{
    /// <summary>Values of a hero that the login's short record has already, or that nobody shows.</summary>
    private static readonly string[] NotTakenOver = ["payGold", "injuryDecreaseRate", "stateResistanceRate", "stateHitRate", "injuryIncreaseRate"];

    public static void SyncLottoTimeRequest(Callback callback) => Send(Rpcs.SyncConfig, new(), reply =>
    {
        HandleSyncConfig(reply);
        callback();
    });

    public static void RequestCardInfoList(Callback? callback) => RequestPlayerActorListOwnedCardAfter(callback);

    /// <summary>Completes the heroes' records, once in each login.</summary>
    public static void RequestPlayerActorListOwnedCardAfter(Callback? callback)
    {
        var package = NGlobal.MGame.CardInfoPackage;
        if (package.isGetAllCardInfo)
        {
            callback?.Invoke();
            return;
        }

        Send(Rpcs.PlayerActorListOwnedCardAfter, new(), reply =>
        {
            var heroes = package.GetOwnedCards();
            foreach (var details in reply.OwnedCardInfo)
            {
                int place = heroes.FindIndex(hero => hero.ActorId == details.ActorId);
                if (place >= 0)
                    heroes[place] = heroes[place].With(hero => hero.TakeOver(details, NotTakenOver));
            }

            package.isGetAllCardInfo = true;
            NForestRoot.Broadcast("_cardPoint");
            callback?.Invoke();
        });
    }

    public static void RequestStuffInfoList() => Send(Rpcs.StuffInfoList, new(), HandleStuffInfo);

    public static void RequestSyncUserRewardsList() => Send(Rpcs.SyncUserRewards, new(), HandleSyncUserReward);

    /// <summary>Lets the server remember how far the tutorial is.</summary>
    public static void UpdateUserGuide(string userGuide) => Send(Rpcs.UpdateUserGuide, new() { UserGuide = userGuide });

    /// <param name="tag">The reminders that the player has seen, as bits of a number.</param>
    public static void RequestSetPushState(string tag) => Send(Rpcs.SetPushState, new() { IsFirstPushStr = tag });

    /// <summary>Tells the server how the player's switches stand.</summary>
    public static void SetRequest(Callback? callback) => Send(Rpcs.Setting, new() { SettingValue = NGlobal.MGame.AllSetValue() }, _ => callback?.Invoke());

    /// <summary>Tells the server what the player did, for statistics.</summary>
    public static void ClientLogPoint(string logName, List<ClientLogItem> clientLogItems) =>
        Send(Rpcs.ClientLog, new() { LogName = logName, ClientLogItems = { clientLogItems } });

    /// <summary>The server always tells all of it, so what a reply leaves out is none.</summary>
    public static void HandleSyncConfig(SyncConfigResponse response)
    {
        var game = NGlobal.MGame;
        game.sync_practiceParameter = response.PracticeParameter ?? new();
        game.Vip = response.VipInfo ?? new();
        game.Sync_IsShowEventBtn = response.IsEventPanelShow;
        game.VipAwardActorId = [.. response.VipLottoShowActorId];
        game.PrivateKey = response.PrivateKey;
        game.ClientConfig = response.ClientConfig;
        game.BecomePackage.InitData(response.BecomeDailyCount);
        (game.APvpPackage.StartTimeAPVP, game.APvpPackage.EndTimeAPVP) = (response.ApvpStartTime, response.ApvpEndTime);
        HandleSyncPoint(response.SyncPoint ?? new());
        game.SignInPackage.InitData(response.RegisterDays ?? new());
        game.rmbChangeGoldPackage.SetData(response.SyncBuyGold ?? new());
        game.StarAwardPackage.InitData(response.ChapterStarAwardData?.Datas ?? []);
        game.LottoPackage.InitData(response.SyncLottoTime ?? new());
    }

    /// <summary>Whether letters have come, and whether somebody has attacked the player in an arena.</summary>
    public static void HandleSyncPoint(SyncPoint news)
    {
        var game = NGlobal.MGame;
        game.MailPackage.sync_isNewMail = news.IsNewMail;
        game.sync_isNewCompetition = news.IsNewCompetition;
        game.APvpPackage.IsAttackedAPVP = news.IsNewApvp;
    }

    /// <summary>Replaces all heroes by what the login tells of them.</summary>
    public static void HandleCardInfo(CardInfoListResponse response)
    {
        var package = NGlobal.MGame.CardInfoPackage;
        package.SetData(new object[]
        {
            response.OwnedCardInfoBefore.Select(before => new OwnedCardInfo().With(hero => hero.TakeOver(before))).ToList(),
            response.WantedCardInfo.ToList(),
        });
        package.SortOwnedCardInfo();
        package.SortWantedCardInfo();
    }

    public static void HandleStuffInfo(StuffInfoListResponse response) => NGlobal.MGame.StuffInfoPackage.SetData(response.OwnedStuffInfo.ToList());

    public static void HandleSyncUserReward(SyncUserRewardsResponse response)
    {
        NGlobal.MTask?.InitStates(response.ActivityStates);
        NGlobal.MGame.AwardsPackage.SetData(response.ActivityStates.ToList());
    }

    public static void HandleSyncVipShop(SyncVipShop response) => NGlobal.MGame.VipShopPackage.SetData(response);

    /// <summary>Lets the scripts load the guardian beasts before they open a panel that shows them.</summary>
    public static void HandleReplaceViewLua(string panelName, NIntent data)
    {
        if (LuaScriptMgr.Instance is not { } scripts)
        {
            Views.Replace(panelName, data);
            return;
        }

        scripts.DoFile("Game.Data.NShenShouPackage");
        scripts.CallLuaFunction("ShenShouInfoRequestBeforeOpenPanel", panelName, data);
    }
}
