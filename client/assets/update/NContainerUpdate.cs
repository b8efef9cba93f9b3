namespace Client.Assets;

/// <summary>The panels of the first scene. Scripts can't run yet: they are among what is being loaded.</summary>
public sealed class NContainerUpdate : NViewContainerBase
{
    public static new NContainerUpdate? Instance => NViewContainerBase.Instance as NContainerUpdate;

    [Authored] public NUIDownload m_Download { get; set; } = null!;

    protected override void Prepare() => LoadNotices();
}
