namespace Client.BattleView;

/// <summary>Shows the launches left in pictures of digits, and warns before the last ones.</summary>
public sealed class NEventTurnCount : NTreeLeaf
{
    private const int LastTurns = 3;
    private const int Most = 99;

    private bool isshow;

    /// <summary>From the left. A number below ten has only the first.</summary>
    [Authored] public Sprite[] sprites { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string str { get; set; } = "ignum0";
    [Authored] public ScaleTween scale { get; set; } = null!;

    protected override void OnStart()
    {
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
        DigitSprites.Show(sprites, Math.Clamp(left, 0, Most), str);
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
