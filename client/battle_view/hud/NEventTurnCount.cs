namespace Client.BattleView;

/// <summary>Shows the launches left in pictures of digits, and warns before the last ones.</summary>
public sealed class NEventTurnCount : NTreeLeaf
{
    private const int LastTurns = 3;
    private const int Most = 99;

    private bool isshow;
    private int bgWidth;

    /// <summary>The tens and the ones, which take the place of the tens where there are none.</summary>
    [Authored] public Sprite[] sprites { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string str { get; set; } = "ignum0";

    /// <summary>What the digits lie on. It is narrower for a single one.</summary>
    [Authored] public Sprite bg { get; set; } = null!;

    [Authored] public ScaleTween scale { get; set; } = null!;

    protected override void OnStart()
    {
        bgWidth = bg.Width;
        Warn(false);
        ShowTurnCount(NGlobal.MBattleField.RoundLimit);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is { } turns)
            ShowTurnCount(NGlobal.MBattleField.RoundLimit - turns);
    }

    private void ShowTurnCount(int left)
    {
        var (tens, ones) = Math.DivRem(Math.Clamp(left, 0, Most), 10);
        sprites[0].Node.SetActive(tens > 0);
        sprites[0].SpriteName = str + tens.AsText();
        sprites[1].SpriteName = str + ones.AsText();
        if (tens == 0)
        {
            sprites[1].Node.LocalPosition = sprites[0].Node.LocalPosition;
            bg.Width = bgWidth - sprites[0].Width;
        }

        if (left <= LastTurns && !isshow)
            Warn(true);
    }

    private void Warn(bool on)
    {
        isshow = scale.Enabled = on;
        foreach (var color in Node.GetAllBelow<ColorTween>(alsoInactive: true))
            color.Enabled = on;
    }
}
