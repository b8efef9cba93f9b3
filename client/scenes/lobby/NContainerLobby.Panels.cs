namespace Client.Scene;

/// <summary>Which panels there are, which of them may open yet, and what stays in sight above them.</summary>
public partial class NContainerLobby
{
    private const string Header = "UILobbyPlayer";
    private const string Menu = "UILobbyMenu";
    private const string Chat = "UILuaBriefChat";
    private const string DescTips = LobbyPanels.ScriptFolder + "UILuaCommonDescTips";
    private const string Unknown = "ErrorCode_9000";

    private const int Above = 50;
    private const int Below = -250;

    /// <summary>What the stack holds before any panel was opened.</summary>
    private const int RootRecords = 2;

    /// <summary>Panels that belong to a feature, and the text that tells when it opens.</summary>
    private static readonly Dictionary<string, SFunctionOpenObject> m_functionOpenMap = new()
    {
        ["UIRMBChangeGold"] = new(EFunctionType.BuyGold, 120007),
        ["UILuaMainRune"] = new(EFunctionType.Rune, 120017),
        ["UIPVPPanel"] = new(EFunctionType.Arena, 120002),
        ["UILuaTalent"] = new(EFunctionType.Talent, 120014),
        ["UILuaTreasurePanel"] = new(EFunctionType.Treasure, 120032),
        ["UILuaPata"] = new(EFunctionType.Pata, 120011),
        ["UISignIn"] = new(EFunctionType.SignIn, 120018),
        ["UILuaCloister"] = new(EFunctionType.Coister, 120016),
        ["UIBecomeLevel"] = new(EFunctionType.ComingLevel, 120004),
        ["UIShop"] = new(EFunctionType.NormalShop, 120001),
    };

    /// <summary>Levels are chosen with the menu in sight, except in a room.</summary>
    private static readonly string[] LevelChoices = ["UILevelMap", "UIBecomeLevel", "UIOnLineBecomeLevel"];

    private readonly LobbyLayers _layers = new();

    public void AddListPlayer(string panelname) => _layers.Player.Add(panelname);

    public void AddListNoMove(string panelname) => _layers.NoMove.Add(panelname);

    public void AddListMenu(string panelname) => _layers.Menu.Add(panelname);

    /// <summary>Whether the player may open a panel; if not, a tip has told why.</summary>
    public bool CheckIsOpen(string panelName)
    {
        if (m_functionOpenMap.TryGetValue(panelName, out var gate) && !NGlobal.FunctionList.IsOpenByFunctionType((int)gate.FunctionType))
        {
            OpenTips(gate.TipIndex);
            return false;
        }

        if (HasView(panelName))
            return true;

        OpenUnknownTip();
        return false;
    }

    /// <summary>The key of the text that tells when a feature opens; empty if it has none.</summary>
    public string NotOpenTips(int ftype) =>
        m_functionOpenMap.Values.FirstOrDefault(gate => (int)gate.FunctionType == ftype)?.TipIndex.AsText() ?? "";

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
        if (CheckIsOpen(newName))
            base.OverLayerView(newName, data);
    }

    public override void ReplaceView(string newName, NIntent? data = null)
    {
        if (CheckIsOpen(newName))
            base.ReplaceView(newName, data);
    }

    public override async Task RunView(EViewRunMode runMode, string newName, NIntent? data)
    {
        if (runMode == EViewRunMode.EPRM_Back && RunCount <= RootRecords)
            return;

        await base.RunView(runMode, newName, data);
        if (newName is "UILobbyMap" or "PHomePage" or Header or Menu or Chat || TopViewName() is not { } top)
            return;

        (ViewByNameSyn(Menu) as UILobbyMenu)?.Mark(top);
        await Arrange(Header, _layers.Player.Contains(top), top);
        if (HasView(Chat))
        {
            bool chats = _layers.ChatBrief.Contains(top);
            if (chats)
                CheckBriefChat(false);
            await Arrange(Chat, chats, top);
        }

        bool menu = _layers.Menu.Contains(top) || !NGlobal.MGame.IsOnline && LevelChoices.Contains(top);
        if (OldViewHaveDirect())
            await ChangeViewDepth(Menu, Below);
        else
            await Arrange(Menu, menu, top);
    }

    private Task Arrange(string lasting, bool above, string top) =>
        above ? ChangeViewDepth(lasting, Above)
        : _layers.NoMove.Contains(top) ? Task.CompletedTask
        : ChangeViewDepth(lasting, Below);

    private void OpenUnknownTip() => OpenTips(NManagerLanguage.TextByKeyAndValue(Unknown));

    private void RegisterPanels()
    {
        foreach (var address in LobbyPanels.AtStart.Where(Templates.Exist))
            Forget(RegisterViewBaseByPerfabPath(address, default, 0, LobbyPanels.NameOf(address) == Chat ? EViewAnchorSide.EAS_BOTTOM : EViewAnchorSide.EAS_CENTER));
        foreach (var address in LobbyPanels.Later)
            RegisterViewBaseByPerfabPath(LobbyPanels.NameOf(address), address);
        if (Templates.Exist(DescTips))
            Forget(CreateTips());
    }

    private async Task CreateTips() => m_commonDescTips = await RegisterViewBaseByPerfabPath(DescTips, default, 5000);
}
