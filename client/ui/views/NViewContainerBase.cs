namespace Client.Ui;

/// <summary>
/// Owns the panels of a scene: knows them by name, loads each when it is first wanted, keeps their depths in order and
/// remembers the way that the player took through them. Every scene's interface has one.
/// </summary>
public partial class NViewContainerBase : Component
{
    private static NViewContainerBase? _instance;

    /// <summary>Why the scripts, and with them many panels, can't do their work.</summary>
    protected string? FaultOfScripts { get; private set; }

    [Authored] public Node _panelParent { get; set; } = null!;
    [Authored(Optional = true)] public Node? _panelTopParent { get; set; }
    [Authored(Optional = true)] public Node? _panelBottomParent { get; set; }
    [Authored(Optional = true)] public NUICameraAdjustor? _cameraadjustor { get; set; }
    [Authored(Optional = true)] public UIShowFilm? m_showFilm { get; set; }

    /// <summary>The current scene's container.</summary>
    public static NViewContainerBase? Instance
    {
        get => _instance.Alive() ? _instance : null;
        protected set => _instance = value;
    }

    protected override void Awake()
    {
        Instance = this;
        AddCurrentViewData(EViewRunMode.EPRM_Init, RootView, null);
        Prepare();
    }

    /// <summary>Starts what the scene's panels rely on.</summary>
    protected virtual void Prepare()
    {
        if (!LuaScriptMgr.IsStarted)
        {
            LuaScriptMgr.Instance?.StartLuaVM();
            RunScripts();
        }

        LoadNotices();
        LoadGamePanels();
    }

    /// <summary>The game may have fetched a faulty script. The player learns that, and can look for a better one.</summary>
    protected void RunScripts()
    {
        try
        {
            LuaScriptMgr.Instance?.StartMain();
        }
        catch (Exception fault) when (fault is LuaException or IOException)
        {
            Log.Error(fault.Message);
            FaultOfScripts = fault.Message;
        }
    }

    protected override void Start()
    {
        _cameraadjustor?.SetCameraSize();
        if (FaultOfScripts is { } fault)
            CreateError(fault, EMessageType.EMT_ONEBTN, NGlobal.MScene.OpenUpdateScene, NGlobal.MScene.OpenUpdateScene);
    }

    protected override void OnDestroy()
    {
        if (LuaScriptMgr.IsStarted)
            LuaScriptMgr.Instance?.CallLuaFunction("OnDestroy");
        _viewMap.Clear();
        _viewPathMap.Clear();
        ForgetFixedPanels();
        // The next scene's container may be there already.
        if (_instance == this)
            Instance = null;
    }

    /// <summary>The game connection was lost and nobody else deals with it.</summary>
    public virtual void GameSocketCloseLocalPush(string? name, object? results) { }

    /// <summary>Runs work to its end without anybody waiting; what goes wrong in it is reported by the loop.</summary>
    private protected static async void Forget(Task work) => await work;
}
