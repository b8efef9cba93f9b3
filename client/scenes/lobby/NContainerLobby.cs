namespace Client.Scene;

/// <summary>The lobby's panels.</summary>
public partial class NContainerLobby : NViewContainerBase
{
    private const string Script = "Game.CSharp.NContainerLobby";

    private bool m_startFinish;

    /// <summary>Empty outside the lobby.</summary>
    public static new NContainerLobby? Instance => NViewContainerBase.Instance as NContainerLobby;

    /// <summary>The loading screen has gone, and with it whatever waited for the lobby.</summary>
    public bool LoadFinish { get; private set; }

    /// <summary>The line to a room was lost, and with it the room.</summary>
    public override void GameSocketCloseLocalPush(string? name, object? results) =>
        CreateInfo(NManagerLanguage.TextByKeyAndValue("online_error_neterror"), EMessageType.EMT_ONEBTN, ReturnHomePage);

    protected override void Awake()
    {
        base.Awake();
        Time.Scale = 1;
        RegisterPanels();
        LuaScriptMgr.Instance?.CallLuaFunction("LoadClass", Script);
        LuaScriptMgr.Instance?.CallLuaFunction("NContainerLobbyAwake");
    }

    protected override void Start()
    {
        base.Start();
        NManagerSoundEffect.Instance?.musicSource = musicSource;
        SettingSound(PlayerSetting.Music, NGlobal.MGame.PopSetValue(PlayerSetting.Music));

        OpenLoading(NIntent.With(("LoadingLobby", true), ("LoadingType", NUILoading.Lobby)));

        HearNews();
        Forget(LateStart());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // A room has nothing to hear without the lobby. Only on the way into its battle it still hears who is lost, until the battle does.
        if (!NGlobal.MGame.IsInRoom || !NGlobal.MScene.LeadsToBattle)
            NManagerNet.Instance.CleanPush(ENetType.Game);
        NGlobal.MTimerEvent?.EndWorker();
    }

    /// <summary>The panels that stay open, each on top of the one before.</summary>
    private async Task LateStart()
    {
        foreach (var name in (string[])["UILobbyMap", "UILobbyPlayer", "UILuaBriefChat", "UILobbyMenu"])
        {
            if (!HasView(name))
                continue;

            await Wait.Until(() => IsRegisterView(name), Node);
            OverLayerView(name);
        }

        SetHomePagePoint();
        NGlobal.MGame.IsOnline = false;
        OverNight();
        NGlobal.MTimerEvent?.StartWorker();
        CheckBriefChat(false);
        SaveInvitation();
        m_startFinish = true;
        WelcomeBack();
    }

    /// <summary>Who was away for long is welcomed once.</summary>
    private void WelcomeBack()
    {
        var comeback = NGlobal.MGame.PlayerReturnPackage;
        if (!comeback.isPopUpUserReturn)
            return;

        comeback.isPopUpUserReturn = false;
        ReplaceView("UILuaOldPlayerBack");
    }

    /// <summary>Letters and friends come during battles, too.</summary>
    private static void HearNews()
    {
        NManagerNet.Instance.RegisterPush(Pushes.SocketSyncPointPush, static news => NManagerNet.Instance.Look(() => TakeNews(news)));
        NGlobal.MGame.ManagerChatPackage.RegisterPush();
        NGlobal.MGame.ManagerChatPackage.ReturnIfLost();
    }

    private static void TakeNews(PickUpMsg message)
    {
        if (message.SyncPoint is not { } news)
            return;

        NRequest.HandleSyncPoint(news);
        // An open mailbox would go on without the new letter, and put out the red point for it in the end.
        if (news.IsNewMail && Instance?.IsRunView("UILuaLobbyMailAndNotice") == true)
            NRequest.ShowMailReq(static () => NForestRoot.Broadcast("_mailResponse"));

        switch (Instance?.ViewByNameSyn(Instance.TopViewName() ?? ""))
        {
            case UIPVPPanel arena when news.IsNewCompetition:
                arena.HearOfAttack();
                break;
            case UILuaAPVPPanel trios when news.IsNewApvp:
                trios.HearOfAttack();
                break;
        }
    }
}
