/*
 * Draws one slot from the type, sign and item that NUIWidgetOwnedCard hands over for it.
 */
namespace Client.Features;

/// <summary>One of the small slots on a hero's card.</summary>
public sealed class NCardItem : Component
{
    private const string Filled = "c1bg14";
    private const string Empty = "c1bg05";

    [Authored] public Sprite iconbg { get; set; } = null!;

    /// <summary>Says what could be put in.</summary>
    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Picture itemicon { get; set; } = null!;

    public void Show(EquipType type, string sign, string item)
    {
        bool worn = type == EquipType.EquipType_5;
        // Only EquipType_0 gets the empty ground, and only EquipType_5 shows the item's picture.
        iconbg.SpriteName = type == EquipType.EquipType_0 ? Empty : Filled;
        icon.SpriteName = sign;
        icon.Node.SetActive(sign.Length > 0);
        itemicon.Node.SetActive(worn);
        // The picture arrives through a callback; for other types the old texture stays on the
        // hidden node.
        if (worn)
            NManagerGame.LoadStuffIcon(item, picture => itemicon.Texture = picture);
    }
}
