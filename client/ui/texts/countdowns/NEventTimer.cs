namespace Client.Ui;

/// <summary>Shows minutes and seconds in pictures of digits, and warns when time is short.</summary>
public sealed class NEventTimer : NTreeLeaf
{
    private const int Short = 30;

    private List<ColorTween> colors = [];
    private bool isshow;

    /// <summary>One for the minutes, two for the seconds.</summary>
    [Authored] public Sprite[] sprites { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string str { get; set; } = "ignum0";

    [Authored(Optional = true)] public ScaleTween? scale { get; set; }

    protected override void OnStart()
    {
        colors = Node.GetAllBelow<ColorTween>(alsoInactive: true);
        Warn(false);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } seconds)
            return;

        ReadOnlySpan<int> digits = [seconds / 60, seconds % 60 / 10, seconds % 10];
        for (int i = 0; i < Math.Min(digits.Length, sprites.Length); i++)
            sprites[i].SpriteName = str + digits[i].AsText();

        if (seconds <= Short != isshow)
            Warn(seconds <= Short);
    }

    /// <summary>The next fight of several begins with a quiet clock.</summary>
    private void Warn(bool on)
    {
        isshow = on;
        scale?.Enabled = on;
        foreach (var color in colors)
            color.Enabled = on;
        if (on)
            return;

        scale?.Value = scale.From;
        foreach (var color in colors)
            color.Value = color.From;
    }
}
