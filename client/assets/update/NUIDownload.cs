/*
 * Draws update progress as a large bar, a small bar and a percentage. Awake registers
 * UpdateProgress with NUpdateResource, whose states set the large bar at once and store the share
 * reached in fastProgress. Update then moves the small bar towards that share frame by frame,
 * counting finished fills in curProgress and the current one in showProgress. While catalogs are
 * looked through there is no share to follow, so it fills at a fixed slow pace until a download
 * starts.
 */
using System.Globalization;

namespace Client.Assets;

/// <summary>
/// Shows how far the update is while nothing else is loaded. The large bar may stand still for long; a small one fills again
/// and again as it creeps after it.
/// </summary>
public sealed class NUIDownload : Component
{
    private const string download = "Downloading...";

    /// <summary>Share of the small bar that fills in a second, at most and while catalogs are looked through.</summary>
    private const float speed = 3;
    private const float speed2 = 0.1f;

    private float fastProgress;
    private float curProgress;
    private float showProgress;
    /// <summary>
    /// Share of the whole progress that one fill of the small bar stands for.
    /// </summary>
    private float space = 0.01f;
    private bool isCatalogUpdates;

    [Authored] public Bar loadProgress { get; set; } = null!;
    [Authored] public Bar loadProgressFast { get; set; } = null!;
    [Authored] public Label loadTip { get; set; } = null!;

    /// <summary>Runs along the large bar.</summary>
    [Authored] public Node loadAnimation { get; set; } = null!;

    [Authored] public NEventAnimation1 animation { get; set; } = null!;
    [Authored] public int startPostion { get; set; } = -275;
    [Authored] public int width { get; set; } = 600;
    [Authored] public int animationY { get; set; } = 48;

    public void UpdateProgress(EUpdateResourceState state, float value)
    {
        switch (state)
        {
            case EUpdateResourceState.CatalogUpdates:
                isCatalogUpdates = true;
                Show(0);
                break;
            case EUpdateResourceState.StartDownloadResource:
                isCatalogUpdates = false;
                fastProgress = curProgress = showProgress = loadProgressFast.Value = 0;
                Show(0);
                if (value > 0)
                    ShowKb(0);
                else
                    loadTip.Text = "";
                break;
            case EUpdateResourceState.DownloadResource:
                fastProgress = value;
                // From the half on, a fill stands for less, so the small bar fills five times as
                // often for the same progress.
                space = value < 0.5f ? 0.01f : 0.002f;
                Show(value);
                ShowKb(value);
                break;
        }
    }

    public void ShowKb(float progress) => loadTip.Text = string.Create(CultureInfo.InvariantCulture, $"{download}{progress * 100:0.00}%");

    /// <summary>
    /// Without an Instance at this moment nothing is registered, so NUpdateResource has to awake
    /// first.
    /// </summary>
    protected override void Awake() => NUpdateResource.Instance?.SetDelegate(UpdateProgress);

    protected override void Start()
    {
        loadTip.Text = download;
        animation.Event();
    }

    protected override void Update()
    {
        // The position reached is curProgress + showProgress * space: 0.12 and half a fill of 0.01
        // make 0.125. A step of at most the gap can't overshoot, as space shrinks it again.
        if (isCatalogUpdates)
            showProgress += Time.Delta * speed2;
        else if (fastProgress - (curProgress + showProgress * space) is > 0 and var gap)
            showProgress += Math.Min(gap, Time.Delta * speed);
        else
            return;

        // Only the full part is taken off, so what went beyond it counts for the next fill.
        if (showProgress >= 1)
        {
            curProgress += space;
            showProgress--;
        }

        loadProgressFast.Value = showProgress;
    }

    private void Show(float progress)
    {
        loadProgress.Value = progress;
        // With the default width and start, a progress of 0.5 gives x = 0.5 * 600 - 275 = 25.
        loadAnimation.LocalPosition = new(progress * width + startPostion, animationY, 0);
    }
}
