namespace Client.Scene;

/// <summary>The ways from the lobby into its features and back.</summary>
public partial class NContainerLobby
{
    /// <summary>The campaign's map at the player's level, on the ordinary ladder or on the nightmare one.</summary>
    public void OpenLevelMap(bool bOrdinary)
    {
        if (!bOrdinary && NGlobal.MapInfoList[NGlobal.MGame.GetCurLevelId((int)LevelType.ELTypeOrdinary)]?.chapter < 2)
        {
            OpenCNFormatTips("level_fighting_nightmare_opencondition_normal", NDataLevelNightmarePackage.OpensAboveLevel);
            return;
        }

        ShowLevelMap(-1, bOrdinary ? LevelType.ELTypeOrdinary : LevelType.ELTypeNightmare);
    }

    /// <summary>Lets the player choose the team that goes on along the road.</summary>
    public void EnterGodRoadLevel()
    {
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeGodRoad;
        NRequest.RequestPlayerTeam(PlayerTeamIndex.PlayerTeam_GodRoad, GuildMercenaryIndex.GODROAD_MER);
    }

    public void OpenPVPPanel()
    {
        NRequest.ShowCompetitionRequest(null);
        NManagerAnalytics.Instance.OpenEvent("pvp");
    }

    /// <summary>The road as it was last seen, or else as the server tells it now.</summary>
    public void OpenGodRoad()
    {
        if (NGlobal.MGame.godRoadCacheData is null)
            NRequest.RequestGodRoad(reset: false, ShowGodRoad);
        else
            ReplaceView("UILuaGodRoad");
    }

    /// <summary>Leads to the road, and tells its page that the server has just told of it.</summary>
    internal void ShowGodRoad() => ReplaceView("UILuaGodRoad", NIntent.With(("FirstOpen", true)));

    public void OpenTrialMap() => ReplaceView("UITrial");

    public void OpenBecomeMap(bool nPDirect) => ReplaceView("UIBecomeLevel", nPDirect ? NIntent.With((DirectKey, "")) : null);

    public void OpenCloisterMap() => NGlobal.MGame.CloisterPackage.LoadData(() => ReplaceView("UILuaCloister"));

    public void GotoCloisterMap() => NGlobal.MGame.CloisterPackage.LoadData(() => ReplaceView("UILuaCloister", NIntent.With((DirectKey, ""))));

    public void OpenChatUI() => OverLayerView("UILuaChat");

    /// <summary>Closes the panel on top if it is the one that is meant.</summary>
    public async void FindCurrentViewByClose(string name)
    {
        if (await CurrentView() is { } panel && panel.Node.Name == name)
            BackView();
    }

    /// <summary>Takes away the question for a room's number, if it is there.</summary>
    public async void CloseInputPanel()
    {
        if (TopViewName() == "UIOnLine" && await CurrentView() is UIOnLine panel)
            panel.OnCloseInputPanel();
    }

    /// <summary>Forgets what was chosen on the way.</summary>
    public override void ReturnHomePage()
    {
        NGlobal.MGame.ForgetLevel();
        base.ReturnHomePage();
        Forget(ArrangeFor(HomeView));
    }

    /// <summary>A battle ends the lobby with all its panels. The page that the player comes back to still leads to those before it.</summary>
    public void RememberWay() => NGlobal.MGame.WayToBattle = Records;

    /// <summary>Closes all that lies over a panel on the player's way.</summary>
    public void ReturnTo(string panel)
    {
        BackMoreView(panel);
        Forget(ArrangeFor(panel));
    }

    /// <summary>
    /// Goes back, and on past panels that hide the menu and those that a way from before a battle would open anew.
    /// Home is the end of the way: below it are only the parts that it consists of.
    /// </summary>
    public void BackToMenu()
    {
        if (TopViewName() == HomeView)
            return;

        string? place = Way.Index().Skip(1).FirstOrDefault(panel => !OldViewHaveDirect(panel.Index) && Shows(panel.Item).HasFlag(LobbyFrame.Menu)).Item;
        if (place == null || (place == Way.ElementAt(1) && !LeadsElsewhere))
            BackView();
        else if (place == HomeView)
            ReturnHomePage();
        else
            ReturnTo(place);
    }

    public override bool CanKeyBackPanel(ref bool flag) => ScriptsLetGoBack(ref flag);

    public void CheckBriefChat(bool introOpen) => LuaScriptMgr.Instance?.CallLuaFunction("CheckBriefChat", TopViewName(), introOpen);

    public void OpenChargePanel() => CallScript("OpenVipPanel");

    /// <summary>Remembers where the next visit to the shop or the purchases comes from.</summary>
    public void SetShopMallSourceTypeAndSubType(int type, int subType) =>
        LuaScriptMgr.Instance?.CallLuaFunction("SetShopMallSourceTypeAndSubType", type, subType);

    public void ShowLevelMap(int level, LevelType type)
    {
        NGlobal.MGame.SelectPowerType = MultiplyingPowerType.MPT_PVE;
        ReplaceView("UILevelMap", NIntent.With(("PreLevelId", level), ("PreLevelType", type), ("PreLevelTrace", false), (DirectKey, "")));
    }
}
