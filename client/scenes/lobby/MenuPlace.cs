using System.Numerics;

namespace Client.Scene;

/// <summary>A button of the lobby's lower bar, which stands out while the player is where it leads.</summary>
public sealed class MenuPlace : Component
{
    private static readonly Vector3 Grown = new(1.2f, 1.2f, 1);
    private static readonly Color Gold = Color.Parse("FFD56B");
    private static readonly Color Ivory = Color.Parse("FFF6E4");

    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Node icon { get; set; } = null!;
    [Authored] public Label label { get; set; } = null!;

    public bool IsChosen
    {
        get => chosen.ActiveSelf;
        set
        {
            chosen.SetActive(value);
            icon.LocalScale = value ? Grown : Vector3.One;
            label.Color = value ? Gold : Ivory;
        }
    }
}
