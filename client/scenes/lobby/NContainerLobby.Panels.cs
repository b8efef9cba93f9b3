namespace Client.Scene;

/// <summary>Which panels there are, which of them may open yet, and what stays in sight above them.</summary>
public partial class NContainerLobby
{
    private const string Header = "UILobbyPlayer";
    private const string Menu = "UILobbyMenu";
    private const string Chat = "UILuaBriefChat";
    private const string Unknown = "ErrorCode_9000";

    private const int Above = 50;
    private const int Below = -250;

    /// <summary>What the stack holds before any panel was opened.</summary>
    private const int RootRecords = 2;

    /// <summary>Levels are chosen with the menu in sight, except in a room.</summary>
    private static readonly string[] LevelChoices = ["UILevelMap", "UIBecomeLevel", "UIOnLineBecomeLevel"];

    /// <summary>What scripts want to stay in sight above panels, besides what those ask for themselves.</summary>
    private readonly Dictionary<string, LobbyFrame> _added = [];

    protected override IEnumerable<string> LastingViews => new[] { Header, Menu, Chat }.Where(HasView);

    public void AddListPlayer(string panelname) => Add(panelname, LobbyFrame.Header);

    public void AddListNoMove(string panelname) => Add(panelname, LobbyFrame.AsIs);

    public void AddListMenu(string panelname) => Add(panelname, LobbyFrame.Menu);

    /// <summary>Whether the player has come far enough for a panel; if not, a tip has told when it opens.</summary>
    public bool CheckIsOpen(string panelName)
    {
        if (LobbyPanels.Of(panelName)?.Gate is { } gate && !NGlobal.FunctionList.IsOpen(gate.FunctionType))
        {
            OpenTips(NGlobal.FunctionList.WhyClosed(gate.FunctionType, gate.TipIndex));
            return false;
        }

        return true;
    }

    /// <summary>The key of the text that tells when a feature opens, with "{0}" for the level; empty if it has none.</summary>
    public string NotOpenTips(int ftype) =>
        Array.Find(LobbyPanels.All, panel => (int?)panel.Gate?.FunctionType == ftype)?.Gate?.TipIndex.AsText() ?? "";

    /// <summary>Calls the script behind a button. Without scripts there is nothing behind it.</summary>
    public void CallScript(string function, params object?[] args)
    {
        if (LuaScriptMgr.Instance is { } scripts)
            scripts.CallLuaFunction(function, args);
        else
            OpenUnknownTip();
    }

    public override void OverLayerView(string newName, NIntent? data = null)
    {
        if (CanOpen(newName))
            base.OverLayerView(newName, data);
    }

    public override void ReplaceView(string newName, NIntent? data = null)
    {
        if (CanOpen(newName))
            base.ReplaceView(newName, data);
    }

    public override async Task RunView(EViewRunMode runMode, string newName, NIntent? data)
    {
        if (runMode == EViewRunMode.EPRM_Back && RunCount <= RootRecords)
            return;

        if (runMode == EViewRunMode.EPRM_Replace && TopViewName() == HomeView && LobbyPanels.Of(newName) is not { IsResult: true })
        {
            data = LeadBack(newName, data, NGlobal.MGame.WayToBattle);
            NGlobal.MGame.WayToBattle = [];
        }

        await base.RunView(runMode, newName, data);
        if (newName is not ("UILobbyMap" or HomeView or Header or Menu or Chat) && TopViewName() is { } top)
            await ArrangeFor(top);
    }

    protected override bool IsPage(string panel) => Shows(panel).HasFlag(LobbyFrame.Header);

    /// <summary>Lays what stays in sight over the panel on top, or hides it.</summary>
    private async Task ArrangeFor(string top)
    {
        HideBelowPage();
        MarkPlace(top);
        var shows = Shows(top);
        await Arrange(Header, LobbyFrame.Header, shows);
        if (HasView(Chat))
        {
            if (shows.HasFlag(LobbyFrame.Chat))
                CheckBriefChat(false);
            await Arrange(Chat, LobbyFrame.Chat, shows);
        }

        await Arrange(Menu, LobbyFrame.Menu, OldViewHaveDirect() ? LobbyFrame.Nothing : shows);
    }

    private void MarkPlace(string top)
    {
        (ViewByNameSyn(Menu) as UILobbyMenu)?.Mark(Way.Prepend(top));
        ViewByNameSyn("UILobbyMap")?.Push("_atHome", top == HomeView);
    }

    private Task Arrange(string lasting, LobbyFrame part, LobbyFrame shows) =>
        shows.HasFlag(part) ? ChangeViewDepth(lasting, Above)
        : shows.HasFlag(LobbyFrame.AsIs) ? Settle(lasting, part)
        : ChangeViewDepth(lasting, Below);

    /// <summary>
    /// Small panels leave it as it is. But what was over them and is gone may have hidden it, or have lifted it over them:
    /// then the panel beneath them says again what shows around it.
    /// </summary>
    private Task Settle(string lasting, LobbyFrame part)
    {
        int top = ViewByNameSyn(TopViewName() ?? "")?.Depth ?? int.MaxValue;
        if (ViewByNameSyn(lasting) is not { } panel || (panel.Alpha > 0 && panel.Depth < top))
            return Task.CompletedTask;

        string[] small = [.. Way.TakeWhile(name => Shows(name) is var shows && shows.HasFlag(LobbyFrame.AsIs) && !shows.HasFlag(part))];
        bool hidden = lasting == Menu && OldViewHaveDirect(small.Length);
        return !hidden && Way.ElementAtOrDefault(small.Length) is { } ground && Shows(ground).HasFlag(part)
            ? ChangeViewDepth(lasting, Above, small.Count(name => ViewByNameSyn(name)?.defaultDepth == 0))
            : ChangeViewDepth(lasting, Below);
    }

    private void Add(string panel, LobbyFrame shows) => _added[panel] = _added.GetValueOrDefault(panel) | shows;

    private LobbyFrame Shows(string panel) => _added.GetValueOrDefault(panel) | (LobbyPanels.Of(panel)?.Shows ?? LobbyFrame.Nothing)
        | (!NGlobal.MGame.IsOnline && LevelChoices.Contains(panel) ? LobbyFrame.Menu : LobbyFrame.Nothing);

    private bool CanOpen(string panel)
    {
        if (!CheckIsOpen(panel))
            return false;
        if (HasView(panel))
            return true;

        Log.Warning($"The lobby has no panel {panel}: it needs a line in LobbyPanels.cs and a template.");
        OpenUnknownTip();
        return false;
    }

    private void OpenUnknownTip() => OpenCNFormatTips(Unknown);

    private void RegisterPanels()
    {
        foreach (var panel in LobbyPanels.All)
        {
            if (!panel.AtStart)
                RegisterViewBaseByPerfabPath(panel.Name, panel.Address);
            else if (Templates.Exist(panel.Address))
                Forget(RegisterViewBaseByPerfabPath(panel.Address, default, 0, panel.Side));
        }

        Forget(LoadDescTips());
        Forget(LoadPurchaseBox());
    }
}
