using System.Globalization;

namespace Client.Assets;

/// <summary>Shows how far the update is.</summary>
public sealed class NUIDownload : Component
{
    [Authored] public Bar loadProgress { get; set; } = null!;
    [Authored] public Label loadTip { get; set; } = null!;

    protected override void Awake()
    {
        loadProgress.Value = 0;
        NUpdateResource.Instance?.SetDelegate(UpdateProgress);
    }

    private void UpdateProgress(EUpdateResourceState state, float value)
    {
        if (state is not (EUpdateResourceState.DownloadResource or EUpdateResourceState.LoadLocalResource))
            return;

        loadProgress.Value = value;
        loadTip.Text = (value * 100).ToString("0", CultureInfo.InvariantCulture) + "%";
    }
}
