namespace Client.Scene;

/// <summary>
/// The panels over the map of the guild war, and the one way by which what happens in the war gets in: its events are
/// numbered, and each is taken once, in their order. What is missing is fetched.
/// </summary>
public sealed partial class NContainerGuildFight : NViewContainerBase
{
    private const string Folder = "UI/GuildFight/";
    private const string MapPanel = "UIGuildMapPanel", Intro = "UILuaGuildWarIntroPanel", TeamEdit = "UILuaGuildWarTeamEditPanel";
    private const string LobbyFolder = "UI/Lobby/Lua/";
    private const string Chat = LobbyFolder + "UILuaChat";

    private static readonly string[] PanelsAtStart = [Folder + MapPanel, Folder + TeamEdit, Folder + Intro, Chat];

    /// <summary>Panels that the lobby has, too.</summary>
    private static readonly string[] Shared = ["UIGuildWarNews", "UILuaChatPlayerInfoPanel"];

    private static readonly string[] Panels =
    [
        "UIGuildBornInfoPanel", "UIGuildWarInGameFight", "UILuaGuildWarJoinTeamGroupPanel", "UILuaGuildWarPlayerTeamPanel",
        "UILuaGuildWarChooseEnemyTeamPanel", "UILuaGuildWarChooseMyTeamPanel", "GuildWarStrongholdPlayerShow", "UILuaGuildBattleFortInfo",
        "UIGuildFightScorePanel", "UIGuildSpeedUpPanel", "UIGuildResult", "UILuaGuildWarMainChat", "UIGuildSelfGetFortTip", "UIGuildPersonScorePanel",
    ];

    private const float PauseBeforeReturn = 1;

    private readonly PushSet _pushes = new();

    /// <summary>Until the war is entered again, while the connection is lost.</summary>
    private float _untilReturn;

    /// <summary>How often the connection was lost, or not found again, since the war was last entered.</summary>
    private int _failures;

    /// <summary>Empty outside the war.</summary>
    public static new NContainerGuildFight? Instance => NViewContainerBase.Instance as NContainerGuildFight;

    private static NDataGuildFightPackage Match => NGlobal.MGame.FightGuildPackage;
    private static NDataFightPlayerPackage Players => NGlobal.MGame.FightPlayerPackage;
    private static NDataBattlePointPackage Forts => NGlobal.MGame.BattlePointPackage;
    private static NDataGuildWarPackage War => NGlobal.MGame.GuildPackage.GuildWarPackage;

    /// <summary>From the map itself the key leads where its button does: out of the war, not of the game.</summary>
    public override bool CanKeyBackPanel(ref bool flag)
    {
        if (!ScriptsLetGoBack(ref flag))
        {
            (ViewByNameSyn(MapPanel) as NUIGuildMap)?.OnQuitButotnClicked();
            flag = true;
        }

        return true;
    }

    /// <summary>No order would get through between two tries to enter the war again.</summary>
    protected override bool MustWait => _untilReturn > 0;

    /// <summary>
    /// News come only while there is a connection, so the war is entered anew until that is answered. After its end only the report is missing, which
    /// is asked for anyway.
    /// </summary>
    public override void GameSocketCloseLocalPush(string? name, object? results)
    {
        if (m_isFinish)
            return;

        _untilReturn = PauseBeforeReturn;
        RunWait();
        NManagerNet.TellOfFailures(++_failures);
    }

    public void OpenSelfGetFortTipPanel(int pointId) => OverLayerView("UIGuildSelfGetFortTip", NIntent.With(("_tipFortId", pointId)));

    protected override void Awake()
    {
        base.Awake();
        foreach (string address in PanelsAtStart)
            Forget(RegisterViewBaseByPerfabPath(address, default, 0));
        foreach (string panel in Panels)
            RegisterViewBaseByPerfabPath(panel, Folder + panel);
        foreach (string panel in Shared)
            RegisterViewBaseByPerfabPath(panel, LobbyFolder + panel);
        m_eventId = Match.LastEventIdWhenEnter;
    }

    protected override void Start()
    {
        base.Start();
        NManagerSoundEffect.Instance?.PlayMusic("arena_normal");
        Forget(Open());
    }

    protected override void Update()
    {
        Poll();
        PollReport();
        UpdateLEDBannerMsgList();
        if (_untilReturn <= 0 || !IsRegisterView(MapPanel) || (_untilReturn -= Time.UnscaledDelta) > 0)
            return;

        // The request opens it again, unless the war has ended meanwhile.
        CloseWait();
        EnterAgain();
    }

    /// <summary>Much can have happened while the program was in the background. Whoever comes back can give orders at once.</summary>
    protected override void OnApplicationFocus(bool focused)
    {
        if (focused)
            NManagerNet.Instance.Look(EnterAgain);
    }

    private void EnterAgain()
    {
        if (m_isFinish || !IsRegisterView(MapPanel))
            return;

        NRequest.GuildBattleReEnterGameReqWithCallback(() =>
        {
            _failures = 0;
            // The new state has everything up to its last event in it, so nothing of that may come once more.
            m_eventId = Math.Max(m_eventId, Match.LastEventIdWhenEnter);
            (ViewByNameSyn("UIGuildFightScorePanel") as NUIGuildFightScorePanel)?.ResetTime();
        });
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _pushes.Clear();
        Match.ClearData();
        Players.ClearData();
        Forts.ClearData();

        // Another war's scene may have taken over.
        if (Instance != null)
            return;

        NManagerNet.Instance.Close(ENetType.Game);
    }

    private async Task Open()
    {
        await Wait.Until(() => m_loading != null, Node);
        OpenLoading(NIntent.With(("LoadingLobby", false), ("LoadingType", NUILoading.GuildWar)));

        var net = NManagerNet.Instance;
        _pushes.Add(
            net.RegisterPushToNetGame(Pushes.GuildBattleNewEventPushResponse.Name, OnGuildBattleNewEventPushResponse),
            net.RegisterPushToNetGame(NManagerNet.ClosePush, GameSocketCloseLocalPush));
        // Marches are shown by the server's clock, which may have been told while the program was busy.
        NRequest.SyncHeart();
        NGlobal.MGame.ManagerChatPackage.RegisterPush();
        NGlobal.MGame.ManagerChatPackage.RecallGuildTalk();
        UILuaChat.Begin(JqChatType.JqChatType_GUILD);

        await OpenWhenReady(MapPanel, NIntent.With(("mapid", War.MapId)));
        SetHomePagePoint();
        if (!Players.SelfHasSetArmy)
            await OpenWhenReady(Intro);
        // Whoever has entered again meanwhile may have armies by now.
        if (!Players.SelfHasSetArmy)
            await OpenWhenReady(TeamEdit);

        InitBattleReportPeriodTime();
    }

    private async Task OpenWhenReady(string panel, NIntent? data = null)
    {
        await Wait.Until(() => IsRegisterView(panel), Node);
        OverLayerView(panel, data);
    }
}
