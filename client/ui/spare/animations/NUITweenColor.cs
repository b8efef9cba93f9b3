namespace Client.Ui;

/// <summary>Leads the widget's colour from one to another, once, again and again or back and forth. Scripts set it up and play it.</summary>
public sealed class NUITweenColor : Component
{
    public enum Style
    {
        Once,
        Loop,
        PingPong,

        /// <summary>There and back.</summary>
        OncePingPong,
    }

    [Authored] public Color from { get; set; } = Color.White;
    [Authored] public Color to { get; set; } = Color.White;
    [Authored] public Style style { get; set; }
    [Authored] public bool autoPlay { get; set; }

    /// <summary>Seconds, for the way back too.</summary>
    [Authored] public float duration { get; set; }

    public bool play => Get<ColorTween>() is { Enabled: true };

    public void Play()
    {
        if (duration <= 0 || Get<Widget>() is null)
            return;

        var tween = Node.GetOrAdd<ColorTween>();
        bool returns = style is Style.PingPong or Style.OncePingPong;
        (tween.From, tween.To, tween.Duration, tween.Scaled) = (from, to, returns ? duration / 2 : duration, true);
        tween.Wrap = style switch
        {
            Style.Loop => Wrap.Loop,
            Style.PingPong => Wrap.PingPong,
            _ => Wrap.Once,
        };
        tween.Finished.Clear();
        if (style == Style.OncePingPong)
            tween.Finished.Add(Return);
        tween.PlayForward();
        tween.ResetToBeginning();
    }

    /// <summary>Shows the first colour again.</summary>
    public void Stop()
    {
        Get<ColorTween>()?.Enabled = false;
        Get<Widget>()?.Color = from;
    }

    protected override void Start()
    {
        if (autoPlay)
            Play();
    }

    private void Return()
    {
        var tween = Get<ColorTween>()!;
        tween.Finished.Clear();
        tween.PlayBackwards();
    }
}
