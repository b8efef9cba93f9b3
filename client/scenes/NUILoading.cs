namespace Client.Scene;

/// <summary>Covers the screen while a scene is made ready. Its bar is driven by what is under way.</summary>
public sealed class NUILoading : NViewBase
{
    /// <summary>What is under way. The bar of a new scene is moved by whoever loads it, a driven one by whoever has opened it.</summary>
    public const int NewScene = 0, Lobby = 1, Driven = 2, GuildWar = 3, Remains = 4;

    private const float SceneShare = 0.65f;

    private float m_fElapsedTime;
    private int loadingtype;
    private bool isLoading;

    [Authored] public Bar m_pSlider { get; set; } = null!;
    [Authored] public Label Tip { get; set; } = null!;
    [Authored] public Node levelShow { get; set; } = null!;
    [Authored] public Label levelShowTip { get; set; } = null!;
    [Authored] public Picture tipTexture { get; set; } = null!;

    /// <summary>Seconds in which the bar fills where nothing else drives it.</summary>
    [Authored] public float m_fTempWaitResourceInitTime { get; set; } = 1.5f;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        loadingtype = data?.Value<int>("LoadingType") ?? 0;
        m_pSlider.Value = loadingtype == NewScene ? 0 : SceneShare;
        m_fElapsedTime = 0;
        isLoading = true;
        ShowTip();

        bool lobby = data?.Value<bool>("LoadingLobby") ?? false;
        levelShow.SetActive(!lobby);
        if (!lobby)
            levelShowTip.Text = NGlobal.MGame.GetLevelTitle(NGlobal.MGame.SelectLevelID);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        // There is another one next time.
        tipTexture.Texture?.Unload();
    }

    protected override async void Update()
    {
        if (!isLoading || loadingtype is NewScene or Driven)
            return;

        m_fElapsedTime += Time.Delta;
        m_pSlider.Value = SceneShare + (1 - SceneShare) * m_fElapsedTime / m_fTempWaitResourceInitTime;
        if (m_fElapsedTime < m_fTempWaitResourceInitTime)
            return;

        isLoading = false;
        if (NContainerLobby.Instance is { } lobby)
            await lobby.EventLoadingFinish();
        else
            NViewContainerBase.Instance?.CloseLoading();
    }

    /// <summary>A scene change brings a new tip and picture, and so does a guild war; what follows in a new scene goes on with them.</summary>
    private void ShowTip()
    {
        if (loadingtype == NewScene)
            (NManagerGame.LoadingTips, NManagerGame.LoadingPic) = (LevelKinds.Chosen.LoadingTip(), NManagerGame.GetLoadingPic());
        else if (loadingtype == GuildWar)
            (NManagerGame.LoadingTips, NManagerGame.LoadingPic) = (NManagerLanguage.TextByKeyAndValue("guild_battle_loading_tips"), NManagerGame.GetLoadingGuildWarPic());
        Tip.Text = NManagerGame.LoadingTips;
        if (NManagerGame.LoadingPic.Length > 0)
            tipTexture.Texture = Texture.Load(NManagerAssets.GetAddressKey(NManagerGame.LoadingPic));
    }
}
