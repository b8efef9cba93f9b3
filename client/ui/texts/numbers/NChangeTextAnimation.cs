namespace Client.Ui;

/// <summary>Lets a label fade from one text to the next.</summary>
public sealed class NChangeTextAnimation : Component
{
    private const int Idle = -1;
    private const int FadesOut = 0;
    private const int FadesIn = 1;

    private int changestate = Idle;
    private float curtime;
    private string targetText = "";

    /// <summary>Seconds of each fade.</summary>
    [Authored] public float startTime { get; set; }

    /// <summary>Seconds after which the new text is there in any case.</summary>
    [Authored] public float endTime { get; set; }

    public string TargetText
    {
        set => (targetText, curtime, changestate) = (value, 0, FadesOut);
    }

    /// <summary>Shows a text at once.</summary>
    public string InitText
    {
        set => End(value);
    }

    protected override void Update()
    {
        if (changestate == Idle)
        {
            Get<Label>()?.Alpha = 1;
            return;
        }

        curtime += Time.Delta;
        float share = startTime > 0 ? Math.Min(curtime / startTime, 1) : 1;
        if (changestate == FadesIn)
        {
            Get<Label>()?.Alpha = share;
            if (curtime >= endTime)
                End(targetText);
            return;
        }

        Get<Label>()?.Alpha = 1 - share;
        if (curtime < startTime)
            return;

        (curtime, changestate) = (0, FadesIn);
        Get<Label>()?.Text = targetText;
    }

    private void End(string text)
    {
        (curtime, changestate) = (0, Idle);
        if (Get<Label>() is { } label)
            (label.Text, label.Alpha) = (text, 1);
    }
}
