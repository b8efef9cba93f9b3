namespace Client.Ui;

/// <summary>Shows the frame of the player's face, whose sprite the value names.</summary>
public sealed class NeventPlayerIconKuang : NTreeLeaf
{
    [Authored] public Sprite iconKuang { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => iconKuang.SpriteName = data as string ?? "";
}
