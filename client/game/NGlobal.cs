namespace Client.Game;

/// <summary>The root of the client: it stays when scenes change, and its slots hold every manager and table.</summary>
public sealed partial class NGlobal : Component
{
    public static NGlobal? Instance { get; private set; }

    /// <summary>When the player last turned to something else.</summary>
    public DateTime LeaveTime { get; private set; } = Time.UtcNow;

    /// <summary>The fonts that get the letters of the player's language, and those that keep their own.</summary>
    public List<Font> loadByPath { get; set; } = [Fonts.Text];
    public List<Font> loadBySelf { get; set; } = [];

    /// <summary>Makes the managers that live as long as the program. Those that there are stay.</summary>
    public static void InitManager()
    {
        MGame.InitManagerGame();
        MScene = new();
        NManagerTask.Initialize();
        MTimerEvent ??= Persistent<NManagerTimerEvent>("TimerEvent");
        NManagerIntro.Initialize();
        if (NEventLevelUp.Instance is null)
            Persistent<NEventLevelUp>("Levelup");
        if (NNetMock.Instance is null)
            NNetMock.Initialize();
        if (MDownload2 is null)
            NManagerDownload2.Initialize();
        NManagerCountdown.Initialize();
    }

    /// <summary>Tells the device that the game has something to show now.</summary>
    public static void HideLaunchScene() => NUtils.CallAndroidActivityFunc("HideSplash");

    public static void ShowFAQs() => NManagerHelpshift.Instance.ShowFAQs();

    public static bool HasNewMessageFromCustomServices() => NManagerHelpshift.Instance.getMessageCount() > 0;

    /// <summary>For scripts that start the chat; it starts by itself with the login.</summary>
    public static void InitGotyeSDK() { }
    public static void InitLeanCloudChat() { }

    /// <summary>Gives a manager a node of its own, which stays when scenes change.</summary>
    internal static T Persistent<T>(string name) where T : Component, new()
    {
        var node = new Node(name);
        node.Keep();
        return node.Add<T>();
    }

    protected override void Awake()
    {
        Instance = this;
        Node.Keep();
        NGameConfig.InitConfig();
        InitManager();
        MScene.OpenUpdateScene();
    }

    protected override void Update()
    {
        MNet.Update();
        // The first one only ends what the player was writing. A field that was ready by itself, as in the chat, counts once something stands in it.
        if (Keys.Released(Key.Escape) && Pointer.Selected?.Get<Input>() is null or { Value: "", IsChosen: false })
            BackKey.Press();
    }

    protected override void OnDestroy() => MNet.Destroy();

    protected override void OnApplicationPause(bool paused)
    {
        MNet.ApplicationPause(paused);
        Log.Warning($"phone {(paused ? "switch to" : "recover from")} background, time = {Time.UtcNow.ToLocalTime()}");
        if (paused)
        {
            LeaveTime = Time.UtcNow;
        }
        else if (MGame.IsSignedIn && (NContainerLobby.Instance != null || MGame.IsInGame))
        {
            if ((Time.UtcNow - LeaveTime).TotalMinutes > SysConfig.GetIntConfigValue("chat_leancloud_reconnection_minute"))
                Log.Warning("chat overtime in background, so just reconnection");
            MGame.ManagerChatPackage.RecoverConnection();
        }
    }
}
