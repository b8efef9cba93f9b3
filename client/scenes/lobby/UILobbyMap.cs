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
        Push("_lottoPoint");
        Push("_dailyCheckPoint");
        Push("_runePoint", game.RunePackage.HasOperateRuneSlot());
        Push("_trialCheckPoint");
        Push("_becomePoint");
        Push("_mailPoint", game.MailPackage.sync_isNewMail);
        Push("_haveFriendApplication");
        Push("_competitionPonit", game.sync_isNewCompetition);
        Push("_apvpPonit", game.APvpPackage.IsAttackedAPVP);
        Push("_demonTowerPoint", game.PataPackage.DemonTowerDot);
        Push("_vipShopShow", game.VipShopPackage.isSyncShow);
        Push("_isShowEventBtn", true);
        Push("_isShowSignInBtn", 1);
        RefreshLobbyMapActivity(Refresh, null);
        Push("SpecialBecome");
        LuaScriptMgr.Instance?.CallLuaFunction("LobbyMap_OpenPanel", data);
        Push("previous_function");
        Push("_isCompetition", NGlobal.SysGuildBattleSeasonList.IsInCompetition());
        LuaScriptMgr.Instance?.CallLuaFunction("WishingBoxStateRequest");
        Push("_isHeroFinderShow", NGlobal.FunctionList.IsOpen(EFunctionType.HeroFinder));
        Push("_HeroFinderRedPoint", game.bHeroFinderRedPoint);
        Push("_isShowStormLand", NGlobal.SysConfig.GetBoolValue("isShowStormLand"));
        Push("_stormLandPoint", game.isStormLandPoint);
        NContainerLobby.Instance?.AskForVideos();
        NGlobal.MEventSystem.AddListener(NViewContainerBase.LobbyEvents, NViewContainerBase.HomeEvent, InitGameState);
    }

    public void OnGridVerticallyBtnClick()
    {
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
    }

    protected override void OnDestroy()
    {
        NGlobal.MGame.Island = map.Page;
        NGlobal.MEventSystem.RemoveListener(NViewContainerBase.LobbyEvents, NViewContainerBase.HomeEvent, InitGameState);
        treeRoot?.RemoveListener(Refresh, RefreshLobbyMapActivity);
        treeRoot?.RemoveListener(AtHome, FoldIn);
    }

    private void FoldIn(string key, object? data) => gridVerticallyObj?.SetActive(false);

    private void RefreshLobbyMapActivity(string key, object? data)
    {
        var activities = NGlobal.MGame.ActivityPackage;
        Push("_addUpPurchaseIsShow", activities.IsAddUpPurchaseIsShow);
        Push("_ActivityFlag", activities.RefInActivity());
        if (activities.IsOpenOperLimitTimeActivity2())
            Push("_limitTime2ActorId", activities.GetActorIdByOperLimitTime2());
        Push("_pveDouble", activities.GetDoubleValueByLevelType((int)MultiplyingPowerType.MPT_PVE));
        Push("_trialDouble", Enumerable.Range(1, (int)MultiplyingPowerType.MPT_PVE - 1).Max(activities.GetDoubleValueByLevelType));
        Push("_eventPoint");
    }

    /// <summary>
    /// The player is home again, so whatever was chosen for a battle is over. The campaign's ladder stays. Something may
    /// have been taken elsewhere, so all points look again.
    /// </summary>
    private void InitGameState(params object?[] param)
    {
        Push(AtHome, true);
        Push("_eventPoint");
        var game = NGlobal.MGame;
        game.RoomID = "";
        if (!game.IsPve() && game.SelectLevelType != LevelType.ELTypeBecome)
            game.SelectLevelType = LevelType.ELTypeOrdinary;
        game.IsOnline = false;
        game.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_None);
    }
}
