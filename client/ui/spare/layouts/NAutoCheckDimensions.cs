namespace Client.Ui;

/// <summary>Keeps a background a little wider than its text.</summary>
public sealed class NAutoCheckDimensions : Component
{
    private const int Margin = 30;

    [Authored] public Sprite bg { get; set; } = null!;
    [Authored] public Label tip { get; set; } = null!;

    protected override void Update() => bg.Width = tip.Width + Margin;
}
