/*
 * Registers the panels of the remains, covers the screen while they load, and then opens the main
 * one. Awake starts the registrations without waiting for them, and Open, started from Start,
 * waits first for the loading picture and then for the main panel. Only after that does it clean
 * the pushes of the game connection and set the home page point.
 */
namespace Client.Scene;

/// <summary>The panels over the map of the remains.</summary>
public sealed class NContainerRemains : NViewContainerBase
{
    private const string Folder = "UI/Remains/";
    private const string MainPanel = nameof(UILuaRemainsPanel);

    private static readonly string[] Panels =
    [
        "UI/Lobby/UIStuffPackage", Folder + "UILuaRemainsInteractionPanel", Folder + "UILuaRemainsFightPanel", Folder + "UILuaRemainsNPCDeal",
        Folder + "UILuaRemainsAccountsPanel", "UI/Lobby/UICommonRule",
    ];

    [Authored] public Camera m_pUICam { get; set; } = null!;

    /// <summary>Empty outside the remains.</summary>
    public static new NContainerRemains? Instance => NViewContainerBase.Instance as NContainerRemains;

    public override bool CanKeyBackPanel(ref bool flag) => ScriptsLetGoBack(ref flag);

    /// <summary>Where something of the interface goes that belongs to a point on the map.</summary>
    public Double3 WorldToNGUIPoint(Double3 vWorldPos)
    {
        // Without a main camera the place is the zero point of the screen, so the caller gets a
        // position all the same.
        var place = Camera.Main?.WorldToScreen(vWorldPos) ?? default;
        // The depth seen by the map's camera means nothing to the interface's camera, so it is set
        // to 0 before the way back into space.
        return m_pUICam.ScreenToWorld(place with { Z = 0 });
    }

    protected override void Awake()
    {
        base.Awake();
        Forget(LoadDescTips());
        Forget(RegisterViewBaseByPerfabPath(Folder + MainPanel, default, 0));
        // The name is what follows the last slash: "UI/Lobby/UIStuffPackage" is registered as
        // "UIStuffPackage".
        foreach (string address in Panels)
            RegisterViewBaseByPerfabPath(address[(address.LastIndexOf('/') + 1)..], address);
    }

    protected override void Start()
    {
        base.Start();
        Forget(Open());
    }

    private async Task Open()
    {
        await Wait.Until(() => m_loading != null, Node);
        OpenLoading(NIntent.With(("LoadingLobby", false), ("LoadingType", NUILoading.Remains)));
        // OverLayerView needs a registered panel, and the registration from Awake may still be
        // under way here.
        await Wait.Until(() => IsRegisterView(MainPanel), Node);
        OverLayerView(MainPanel);
        NManagerNet.Instance.CleanPush(ENetType.Game);
        SetHomePagePoint();
    }
}
