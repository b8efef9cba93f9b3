namespace Client.Ui;

/// <summary>Gives a sprite the value's colour, or none.</summary>
public sealed class NEventSpriteColor : NTreeLeaf
{
    [Authored] public Sprite m_sprite { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_sprite.Color = data is Color color ? color : Color.White;
}
