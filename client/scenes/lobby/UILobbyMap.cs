/*
 * Fills the lobby's map with its flags and points and keeps them current. OpenPanel moves the map
 * to the page kept in the game's state and pushes everything once. Later changes come by
 * listeners: the refresh key pushes purchases and events again, the key for home folds the further
 * buttons in, and the lobby's home event resets the choices for a battle. OnDestroy stores the
 * page for the next opening and takes the listeners off.
 */
namespace Client.Scene;

/// <summary>The lobby's home: a map whose places lead to the game's features.</summary>
public sealed partial class UILobbyMap : NViewBase
{
    private const string Refresh = "_RefreshLobbyMapActivity";
    private const string AtHome = "_atHome";

    /// <summary>Further buttons, which fold out.</summary>
    [Authored(Optional = true)] public Node? gridVerticallyObj { get; set; }

    [Authored] public NLobbyMapControl map { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var game = NGlobal.MGame;
        map.SetAutoMoveByType(game.Island);
        NManagerNet.Instance.Look(NRequest.RequestGetMonthOperActivityDot);
        // Starts these four as hidden. The one for VIPs gets its real value further down, when the
        // day's gift has been looked at.
        foreach (string folded in (string[])["_isShowSignIn_V", "_isShowGrowthPlan_V", "_isShowVip_v", "_isShowInvite_V"])
            Push(folded, false);
        Push("_lottoPoint");
        Push("_dailyCheckPoint");
        Push("_trialCheckPoint");
        Push("_becomePoint");
        Push("_mailPoint", game.MailPackage.sync_isNewMail);
        Push("_competitionPonit", game.sync_isNewCompetition);
        Push("_apvpPonit", game.APvpPackage.IsAttackedAPVP);
        Push("_demonTowerPoint", game.PataPackage.DemonTowerDot);
        Push("_runePoint", game.RunePackage.HasOperateRuneSlot());
        PushPurchases();
        Push("_mergePanlePoint", game.GetGrowupVipwelfareGrowthfoundsPoint());
        RefreshTree();
        Push("_vipShopShow", game.VipShopPackage.isSyncShow);
        Push("_isShowEventBtn", true);
        Push("_isShowSignInBtn", 1);
        PushEvents();
        Push("SpecialBecome");
        // The script side gets the same intent as this method. Without a script manager the call
        // is skipped.
        LuaScriptMgr.Instance?.CallLuaFunction("LobbyMap_OpenPanel", data);
        Push("previous_function");
        NManagerNet.Instance.Look(() => NRequest.ShowHeroPackageReq(() =>
        {
            // The callback may run after the view has gone, so the node is tested for being alive
            // and not just for null.
            if (gridVerticallyObj.Alive())
                gridVerticallyObj.SetActive(false);
        }));
        // The welfare of VIPs makes way for further buttons once the day's gift is taken.
        bool taken = game.RewardVipDaily == game.Vip.VipLevel;
        // With VIP level 5 and RewardVipDaily at 5 the gift counts as taken: the folded VIP button
        // and the storage box show, and the welfare place hides. With RewardVipDaily at 4 it is
        // the other way round.
        Push("_isShowVip_v", taken);
        Push("_vipWelfareObj", !taken);
        Push("_isShowStorageBoxBtn", taken);
        Push("_isCompetition", NGlobal.SysGuildBattleSeasonList.IsInCompetition());
        Push("_isCrossPvpIng", game.GetIsCrossServerPvping());
        Push("_isInvitationShow", IsLobbyInvitationStatusBtnShow());
        LuaScriptMgr.Instance?.CallLuaFunction("WishingBoxStateRequest");
        Push("_isHeroFinderShow", NGlobal.FunctionList.IsOpen(EFunctionType.HeroFinder));
        Push("_HeroFinderRedPoint", game.bHeroFinderRedPoint);
        Push("_isShowStormLand", NGlobal.SysConfig.GetBoolValue("isShowStormLand"));
        Push("_stormLandPoint", game.isStormLandPoint);
        // Hidden before the container is asked, so that an answer which comes at once isn't
        // overwritten.
        Push("_videoBtnObj", false);
        NContainerLobby.Instance?.AskForVideos();
        NGlobal.MEventSystem.AddListener(NViewContainerBase.LobbyEvents, NViewContainerBase.HomeEvent, InitGameState);
    }

    public void OnGridVerticallyBtnClick()
    {
        // Where the optional node is missing, the argument isn't evaluated either, and only the
        // push below remains.
        gridVerticallyObj?.SetActive(!gridVerticallyObj.ActiveSelf);
        Push("freshGrid");
    }

    public void OnGridHorizontalOpenBtnClick() => Push("OpenGrid");

    /// <summary>The button that brings the others back has a point while something waits behind them.</summary>
    public void OnGridHorizontalCloseBtnClick()
    {
        Push("CloseGrid");
        Push("_isShowOpenHBtnPoint", NGlobal.MGame.GetHorizontalPoint());
    }

    protected override void Awake()
    {
        base.Awake();
        LuaScriptMgr.Instance?.CallLuaFunction("LoadClass", "Game.Panel.UILobbyMap");
    }

    protected override void Start()
    {
        TreeRoot?.AddListener(Refresh, RefreshLobbyMapActivity);
        TreeRoot?.AddListener(AtHome, FoldIn);
        // The news may have come before anybody here heard it.
        Invoke(() => Push(Refresh), 0);
    }

    protected override void OnDestroy()
    {
        NGlobal.MGame.Island = map.Page;
        NGlobal.MEventSystem.RemoveListener(NViewContainerBase.LobbyEvents, NViewContainerBase.HomeEvent, InitGameState);
        treeRoot?.RemoveListener(Refresh, RefreshLobbyMapActivity);
        treeRoot?.RemoveListener(AtHome, FoldIn);
    }

    private void FoldIn(string key, object? data) => gridVerticallyObj?.SetActive(false);

    /// <summary>
    /// Pushes the same two groups as OpenPanel does, so a value added to either group reaches both
    /// the opening and the later refresh.
    /// </summary>
    private void RefreshLobbyMapActivity(string key, object? data)
    {
        PushPurchases();
        PushEvents();
        Push("_eventPoint");
    }

    private void PushPurchases()
    {
        var activities = NGlobal.MGame.ActivityPackage;
        Push("_firstPurchaseIsShow", activities.IsFirstPurchaseIsShow);
        Push("_addUpPurchaseIsShow", activities.IsAddUpPurchaseIsShow);
    }

    private void PushEvents()
    {
        var activities = NGlobal.MGame.ActivityPackage;
        // Read once, so that the button, the wish box and the actor below agree with each other.
        bool draws = activities.IsOpenOperLimitTimeActivity2();
        Push("_isShowBtn", activities.IsOpenOperLimitTimeActivity());
        Push("_isLimitTimePoint", activities.GetIsLimitTimePoint(0));
        Push("_isShowBtn2", draws);
        Push("_isLimitTimePoint2", activities.GetIsLimitTimePoint2(0));
        Push("_wishBox", draws);
        if (draws)
            Push("_limitTime2ActorId", activities.GetActorIdByOperLimitTime2());
        Push("_pveDouble", activities.GetDoubleValueByLevelType((int)MultiplyingPowerType.MPT_PVE));
        Push("_ActivityFlag", activities.RefInActivity());
        // Takes the highest multiplier among the types from 1 up to the one before MPT_PVE. If
        // MPT_PVE were 4, types 1, 2 and 3 would be asked, and answers of 1, 2 and 1 would give 2.
        // Max needs at least one type, so MPT_PVE has to stay above 1.
        Push("_trialDouble", Enumerable.Range(1, (int)MultiplyingPowerType.MPT_PVE - 1).Max(activities.GetDoubleValueByLevelType));
    }

    /// <summary>
    /// The player is home again, so whatever was chosen for a battle is over. The campaign's ladder stays. Something may
    /// have been taken elsewhere, so all points look again.
    /// </summary>
    private void InitGameState(params object?[] param)
    {
        // This view listens to the key itself: FoldIn puts the further buttons away.
        Push(AtHome, true);
        Push("_eventPoint");
        var game = NGlobal.MGame;
        game.RoomID = "";
        // The type falls back to ordinary only if neither IsPve holds nor Become is chosen. In
        // those two cases the player comes home with the same choice as before.
        if (!game.IsPve() && game.SelectLevelType != LevelType.ELTypeBecome)
            game.SelectLevelType = LevelType.ELTypeOrdinary;
        game.IsOnline = false;
        game.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_None);
    }
}
