namespace Client.Features;

/// <summary>Counts seconds down, as "March: 00:01:24".</summary>
public sealed class NUIGuildTimeLeftLabel : Component
{
    private const int ShownEvery = 10;

    private int skipFrame;
    private DateTime timeRecord = DateTime.Now;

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
        leftSeconds = seconds;
        UpdateTimeLabel();
    }

    public void UpdateTimeLabel()
    {
        leftSeconds = Math.Max(leftSeconds, 0);
        var time = TimeSpan.FromSeconds((int)leftSeconds);
        string hours = $"{(int)time.TotalHours:D2}:";
        bool bare = hideHeadText || headText.Length == 0;
        timeLabel.Text = $"{(bare ? "" : headText + ": ")}{(bare && !showHour ? "" : hours)}{time.Minutes:D2}:{time.Seconds:D2}";
    }

    protected override void Update()
    {
        if (!bAutoRun)
            return;

        leftSeconds -= Time.Delta;
        if (++skipFrame % ShownEvery == 0)
            UpdateTimeLabel();
    }

    /// <summary>The game's clock stands while the program is in the background.</summary>
    protected override void OnApplicationFocus(bool focused)
    {
        if (focused)
            leftSeconds -= (int)(DateTime.Now - timeRecord).TotalSeconds;
        timeRecord = DateTime.Now;
    }
}
