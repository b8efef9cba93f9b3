/*
 * Runs a wait on two values: IsBreak, which also enables the button, and curTime, the seconds
 * left. OnClick locks the button and fills curTime, Update lowers it each frame, and Free unlocks
 * at zero and restores the label's own text.
 */
namespace Client.Ui;

/// <summary>A button that can be pressed again only after some seconds, which it shows.</summary>
public sealed class NButtonByTimer : Component
{
    private const int SecondsText = 905;

    private float curTime;

    [Authored] public Button btnObject { get; set; } = null!;
    [Authored] public Label btnLabel { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float defaultTime { get; set; } = 5;

    /// <summary>It can be pressed.</summary>
    public bool IsBreak
    {
        get;
        set
        {
            field = value;
            btnObject.IsEnabled = value;
        }
    }

    public void OnClick()
    {
        if (!IsBreak)
            return;

        IsBreak = false;
        curTime = defaultTime;
        ShowSeconds();
    }

    /// <summary>
    /// Each enabling starts unlocked, whatever was left in curTime.
    /// </summary>
    protected override void OnEnable() => Free();

    protected override void Update()
    {
        if (IsBreak)
            return;

        curTime -= Time.Delta;
        if (curTime > 0)
            ShowSeconds();
        else
            Free();
    }

    private void Free()
    {
        IsBreak = true;
        btnLabel.Text = NManagerLanguage.TextByKeyAndValue(btnLabel.TextKey.AsInt() ?? 0);
    }

    /// <summary>
    /// The cast drops the fraction, so a wait of 5 shows 5 only until the next frame, and 0 during
    /// its last second.
    /// </summary>
    private void ShowSeconds() => btnLabel.Text = NManagerLanguage.TextByKeyAndValue(SecondsText, (int)curTime);
}
