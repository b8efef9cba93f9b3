/*
 * Counts by the clock rather than by frames. SetLeftTime sets the seconds and the moment they hold
 * for, and Update takes off what has passed since the last frame, rewriting the text on every
 * tenth running frame. With bAutoRun off the number stands still, which suits a duration instead
 * of a countdown.
 */
namespace Client.Features;

/// <summary>Counts seconds down, as "March: 00:01:24".</summary>
public sealed class NUIGuildTimeLeftLabel : Component
{
    private const int ShownEvery = 10;

    private int skipFrame;
    private DateTime timeRecord = Time.UtcNow;

    [Authored] public Label timeLabel { get; set; } = null!;
    [Authored] public bool hideHeadText { get; set; }
    [Authored] public string headText { get; set; } = "";
    [Authored] public bool bAutoRun { get; set; } = true;

    /// <summary>Only matters without a head text.</summary>
    [Authored] public bool showHour { get; set; } = true;

    public float leftSeconds { get; private set; }

    public void SetHeadText(string headtext) => headText = headtext;

    public void HideHeadText(bool hide) => hideHeadText = hide;

    public void SetAutoRun(bool autorun) => bAutoRun = autorun;

    public void SetLeftTime(int seconds)
    {
        (leftSeconds, timeRecord) = (seconds, Time.UtcNow);
        UpdateTimeLabel();
    }

    public void UpdateTimeLabel()
    {
        leftSeconds = Math.Max(leftSeconds, 0);
        var time = TimeSpan.FromSeconds((int)leftSeconds);
        // Total hours, so that days aren't lost: 90,061 seconds give 25:01:01, not 01:01:01.
        string hours = $"{(int)time.TotalHours:D2}:";
        bool bare = hideHeadText || headText.Length == 0;
        timeLabel.Text = $"{(bare ? "" : headText + ": ")}{(bare && !showHour ? "" : hours)}{time.Minutes:D2}:{time.Seconds:D2}";
    }

    protected override void Update()
    {
        // The date goes on while the computer sleeps.
        var now = Time.UtcNow;
        float passed = (float)(now - timeRecord).TotalSeconds;
        // Moves on even while the count rests, or switching it on again would take off the whole
        // pause at once.
        timeRecord = now;
        if (!bAutoRun)
            return;

        leftSeconds -= passed;
        if (++skipFrame % ShownEvery == 0)
            UpdateTimeLabel();
    }
}
