namespace Client.Scene;

/// <summary>The panels before the game: who plays, on which server, by what name.</summary>
public sealed class NContainerLogin : NViewContainerBase
{
    /// <summary>Over the stacked panels, but below questions: the back key asks one there as well.</summary>
    private const int ChoiceDepth = 9000, NoticeDepth = 9100;

    /// <summary>Empty outside the login scene.</summary>
    public static new NContainerLogin? Instance => NViewContainerBase.Instance as NContainerLogin;

    [Authored] public string musicSourceName { get; set; } = "";
    [Authored(Optional = true)] public AudioChannel? musicSource { get; set; }

    /// <summary>The device's back key closes a message box; without one it asks whether to leave.</summary>
    public override bool CanKeyBackPanel(ref bool flag)
    {
        flag = false;
        return !IsWaitting() && IsMessageOpen();
    }

    /// <summary>Ends the wait for a server, which may never answer, so that the player can leave or choose another one.</summary>
    public void StopEntering()
    {
        // With the next scene on its way, the player is in.
        if (IsWaitting() && AssetManager.SceneOp is null)
            NGlobal.MBehavior.GameInit();
    }

    protected override void Prepare()
    {
        bool cameBack = LuaScriptMgr.IsStarted;
        base.Prepare();
        if (cameBack)
        {
            LuaScriptMgr.Instance?.ReLoadResource();
            RunScripts();
        }

        RegisterViewBaseByPerfabPath("UILoginBG", "UI/Login/UILoginBG");
        RegisterViewBaseByPerfabPath("UILoginNotice", "UI/Login/UILoginNotice", default, NoticeDepth);
        RegisterViewBaseByPerfabPath("UILoginGame", "UI/Login/UILoginGame");
        RegisterViewBaseByPerfabPath("UIInputName", "UI/Login/UIInputName");
        RegisterViewBaseByPerfabPath("UIServerList", "UI/Login/UIServerList");
        RegisterViewBaseByPerfabPath("UILoginChannel", "UI/Login/UILoginChannel", default, ChoiceDepth);
        SetWaitState(true);
    }

    protected override void Start()
    {
        base.Start();
        NGlobal.MBehavior.GameInit();
        OpenFirstPanels();
        if (Preferences.Lost is { } lost)
            Views.Ask(NManagerLanguage.TextByKeyAndValue("settings_lost", lost), EMessageType.EMT_ONEBTN, static () => Preferences.Lost = null);
        if (musicSource is { } music && NGlobal.MGame.PopSetValue(PlayerSetting.Music))
        {
            music.Clip = AudioClip.Load($"Audio/BGM/{musicSourceName}");
            music.Play();
        }

        Forget(AssetPreload.PreloadResources());
    }

    private void OpenFirstPanels()
    {
        OverLayerView("UILoginBG", NIntent.With(("IsLogin", true)));
        if (FaultOfScripts != null)
            return;

        if (NGlobal.SysConfig.GetBoolValue("is_open_notice") || NUpdateResource.Instance?.IsLoadLocalResource == true)
        {
            OverLayerView("UILoginNotice");
            return;
        }

        OverLayerView("UILoginGame", NIntent.With(("check_login", true)));
    }
}
