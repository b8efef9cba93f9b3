namespace Client.Assets;

/// <summary>The panels of the scene before the login. Scripts can't run yet: they are among what is being loaded.</summary>
public sealed class NContainerUpdate : NViewContainerBase
{
    public static new NContainerUpdate? Instance => NViewContainerBase.Instance as NContainerUpdate;

    [Authored] public NUIDownload m_Download { get; set; } = null!;

    /// <summary>Puts the login's background in the place of the first picture; it shows the rest of the update.</summary>
    public async Task RegisterView()
    {
        RegisterViewBaseByPerfabPath("UILoginBG", "UI/Login/UILoginBG");
        RegisterViewBaseByPerfabPath("UINoticeUpdate", "UI/Login/UINoticeUpdate");
        await RunView(EViewRunMode.EPRM_OverLayer, "UILoginBG", NIntent.With(("IsLogin", false)));
        m_Download.Node.SetActive(false);
    }

    /// <summary>Even the first step may have something to say.</summary>
    protected override void Prepare() => LoadNotices();
}
