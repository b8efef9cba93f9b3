namespace Client.Ui;

/// <summary>Shows the sprite that the value names.</summary>
public sealed class NEventSpriteName : NTreeLeaf
{
    [Authored] public Sprite m_sprite { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_sprite.SpriteName = data as string ?? "";
}
