namespace Client.Scene;

/// <summary>What the tutorial wants to know of the panel on top. While it is another one, the answer is no.</summary>
public partial class NContainerLobby
{
    private const string StormLand = "UILuaStormLandPanel", StormHouse = "UIQyarryAndForestHouse";
    private const string AncientTeam = "UILuaAncientSelectActor", AncientLevels = "UILuaAncientCheckPoint";

    /// <summary>Among the nodes that the land's script uses.</summary>
    private const int StormMenu = 9;

    private int equipLevel;

    /// <summary>A script is showing how a hero has grown.</summary>
    public bool QualityOrStarStatus { get; set; }

    /// <summary>Nothing lies over the menu.</summary>
    public bool LobbyMenuCanClick() =>
        !IsMessageOpen() && (TopViewName() is not { } top || ViewByNameSyn(top) is not { } panel || panel.Depth < (ViewByNameSyn("UILobbyMenu")?.Depth ?? int.MaxValue));

    public bool ProfitWin() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == true;

    public bool ProfitFailure() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == false;

    /// <summary>The tab of the arena's page; -1 while another panel is on top.</summary>
    public int PVPTab() => Top<UIPVPPanel>("UIPVPPanel")?.TabIndex() ?? -1;

    /// <summary>The road above the clouds is on top.</summary>
    public bool LevelGodTab() => IsTopView("UILuaGodRoad");

    /// <summary>The player could sweep for the thing that the open page tells of.</summary>
    public bool IsOpenGetEquipWay()
    {
        if (Top<UIEquipment>("UIEquipment") is not { } page)
            return false;

        equipLevel = page.GetEquipLevelId();
        return page.isOpenGetWay();
    }

    /// <summary>Where that thing is found, as long as the player is on the way there.</summary>
    public int GetEquipLevelId() => equipLevel;

    public bool BuildingIsComplete(int type) => Ask<bool>(Top<NLuaViewBase>(StormLand), "BuildingIsComplete", type);

    public bool BuildingIsUnLock(int type) => Ask<bool>(Top<NLuaViewBase>(StormLand), "BuildingIsUnLock", type);

    public bool BuildingIsProduceing(int type) => Ask<bool>(Top<NLuaViewBase>(StormHouse), "BuildingIsProduceing", type);

    public bool GetSelectActorActive() => Ask<bool>(Top<NLuaViewBase>(StormHouse), "GetSelectActorActive");

    public bool StormMenuIsShow(int type) =>
        Ask<bool>(Top<NLuaViewBase>(StormLand)?.GameObjects.ElementAtOrDefault(StormMenu)?.Get<NLuaLeafWidgetBase>(), "StormMenuIsShow", type);

    public bool StormBuildType(int type) => Ask<bool>(Top<NLuaViewBase>("UILuaStormLandBuildPanel"), "StormBuildType", type);

    public bool AncientLevelIsOpen(int ChapterID) => Ask<bool>(Top<NLuaViewBase>("UILuaAncientPracticeField"), "IsChapterOpen", ChapterID);

    public bool AncientBattle1Complete(int IsFull) => Ask<bool>(Top<NLuaViewBase>(AncientTeam), "CheckTeam1", IsFull);

    public bool AncientBattle2Complete(int IsFull) => Ask<bool>(Top<NLuaViewBase>(AncientTeam), "CheckTeam2", IsFull);

    public bool AncientBattleIsNewOpen(int levelID) =>
        Top<UILuaAncientCheckPoint>(AncientLevels)?.IsLevelOpen(levelID) ?? Ask<bool>(Top<NLuaViewBase>(AncientLevels), "IsLevelOpen", levelID);

    public bool AncientIsDifficultNewOpen(int chapterID) =>
        Top<UILuaAncientCheckPoint>(AncientLevels)?.IsLevelOfChapterOpen(chapterID) ?? Ask<bool>(Top<NLuaViewBase>(AncientLevels), "IsLevelOfChapterOpen", chapterID);

    public bool IsTopView(string panelName) => TopViewName() == panelName;

    /// <summary>Has the script of a panel answer.</summary>
    private static T? Ask<T>(Component? panel, string function, params object?[] args) =>
        panel.Alive() && LuaScriptMgr.Instance is { } scripts ? scripts.CallOjectLuaFunction<T>(panel, function, args) : default;

    private T? Top<T>(string name) where T : NViewBase => TopViewName() == name ? ViewByNameSyn(name) as T : null;
}
