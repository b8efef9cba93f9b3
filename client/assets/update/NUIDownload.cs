using System.Globalization;

namespace Client.Assets;

/// <summary>Shows how far the update is, and what has gone wrong with a way to try again.</summary>
public sealed class NUIDownload : Component
{
    [Authored] public Bar loadProgress { get; set; } = null!;
    [Authored] public Label loadTip { get; set; } = null!;
    [Authored] public Node fault { get; set; } = null!;
    [Authored] public Label faultText { get; set; } = null!;

    public void TryAgain() => NGlobal.MScene.OpenUpdateScene();

    protected override void Awake()
    {
        loadProgress.Value = 0;
        NUpdateResource.Instance?.SetDelegate(UpdateProgress);
        NUpdateResource.Instance?.Failed = ShowFault;
    }

    private void UpdateProgress(EUpdateResourceState state, float value)
    {
        if (state is not (EUpdateResourceState.DownloadResource or EUpdateResourceState.LoadLocalResource))
            return;

        loadProgress.Value = value;
        loadTip.Text = (value * 100).ToString("0", CultureInfo.InvariantCulture) + "%";
    }

    private void ShowFault(string text)
    {
        fault.SetActive(true);
        faultText.Text = text;
    }
}
