/*
 * Switches between a moving picture with effects and a still one with a progress bar. OpenPanel
 * chooses by IsLogin; when that is false, it hands UpdateProgress to NUpdateResource, whose
 * reports then drive the bar, the label and the node that runs along the bar.
 * StartDownloadResource has to come before DownloadResource, because it brings the total size from
 * which ShowKb works out its counter.
 */
using System.Globalization;

namespace Client.Scene;

/// <summary>The picture behind the login's panels. Before the login it shows how the game's data comes.</summary>
public sealed class NUILoginBG : NViewBase
{
    private const string Living = "LoginAnimation";
    private const int Kilobyte = 1024;

    /// <summary>
    /// The size of the whole download in bytes; 0 from the opening of the panel until
    /// StartDownloadResource sets it.
    /// </summary>
    private float downlength;

    /// <summary>Moves the picture, and what is there besides, once the player can sign in.</summary>
    [Authored] public ClipPlayer bgAnimation { get; set; } = null!;
    [Authored] public Node[] bgEffect { get; set; } = [];

    [Authored] public Bar loadProgress { get; set; } = null!;
    [Authored] public Label loadTip { get; set; } = null!;

    /// <summary>Runs along the bar.</summary>
    [Authored] public Node loadAnimation { get; set; } = null!;

    [Authored] public NEventAnimation1 animation { get; set; } = null!;
    [Authored] public int startPostion { get; set; } = -275;
    [Authored] public int width { get; set; } = 600;
    [Authored] public int animationY { get; set; } = 34;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Opening without data counts as not being at the login, so the bar is shown.
        bool login = data?.Value<bool>("IsLogin") ?? false;
        downlength = 0;
        loadAnimation.SetActive(false);
        if (login)
        {
            PlayEffect();
            return;
        }

        StopEffect();
        NUpdateResource.Instance?.SetDelegate(UpdateProgress);
        animation.Event();
    }

    public void PlayEffect() => Show(lively: true);

    public void StopEffect() => Show(lively: false);

    public void UpdateProgress(EUpdateResourceState state, float value)
    {
        switch (state)
        {
            case EUpdateResourceState.LoadServerList or EUpdateResourceState.LoadResourceList:
                loadTip.TextKey = "login_load_serverlist";
                loadAnimation.SetActive(true);
                Show(0);
                break;
            // The value is the total size here, but the finished share in DownloadResource, so the
            // bar is set to 0 and not to the value.
            case EUpdateResourceState.StartDownloadResource:
                downlength = value;
                ShowKb(0);
                Show(0);
                break;
            case EUpdateResourceState.DownloadResource:
                ShowKb(value);
                Show(value);
                break;
            case EUpdateResourceState.StartLoadLocalResource:
                loadTip.TextKey = "login_load_package";
                loadAnimation.SetActive(false);
                Show(0);
                break;
            // Moves only the bar, as StartLoadLocalResource has hidden the node that runs along
            // it.
            case EUpdateResourceState.LoadLocalResource:
                loadProgress.Value = value;
                break;
        }
    }

    /// <summary>
    /// Rounds both sizes up to whole kilobytes and changes to megabytes above 1024 KB. For 1572864
    /// bytes and a progress of 0.5, total is 1536 and done is 768, which gives "(0.75 MB / 1.50
    /// MB)".
    /// </summary>
    public void ShowKb(float progress)
    {
        long total = (long)MathF.Ceiling(downlength / Kilobyte);
        long done = (long)MathF.Ceiling(downlength * progress / Kilobyte);
        string counter = total <= Kilobyte
            ? $"({done} KB / {total} KB)"
            : string.Create(CultureInfo.InvariantCulture, $"({(float)done / Kilobyte:f2} MB / {(float)total / Kilobyte:f2} MB)");
        loadTip.Text = NManagerLanguage.TextByKeyAndValue("login_download", counter);
    }

    private void Show(bool lively)
    {
        foreach (var effect in bgEffect)
            effect.SetActive(lively);
        loadProgress.Node.SetActive(!lively);
        bgAnimation.Play(Living);
        // Goes back to the start of the clip in both cases; a speed of 0 then holds it there as a
        // still picture.
        if (bgAnimation[Living] is { } clip)
            (clip.Time, clip.Speed) = (0, lively ? 1 : 0);
    }

    private void Show(float progress)
    {
        loadProgress.Value = progress;
        // With the default width and start, x goes from -275 at 0 through 25 at 0.5 to 325 at 1.
        loadAnimation.LocalPosition = new(width * progress + startPostion, animationY, 0);
    }
}
