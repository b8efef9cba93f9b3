/*
 * Fills an entry for an ingredient through three separate setters, which can be called in any
 * order; the picture is set by a callback once the stuff icon is loaded.
 */
namespace Client.Ui;

/// <summary>An item that another one is made of.</summary>
public sealed class NGetEquipmentItem : Component
{
    [Authored] public Picture _iconSprite { get; set; } = null!;
    [Authored] public Label _name { get; set; } = null!;
    [Authored] public Sprite iconQuality { get; set; } = null!;

    public void SetEquipmentItemName(string name) => _name.Text = name;

    public void SetIconSprite(string iconname) => NManagerGame.LoadStuffIcon(iconname, picture => _iconSprite.Texture = picture);

    public void SetIconQuality(int quality) => iconQuality.SpriteName = NManagerGame.LittleQualityNameByInt(quality);
}
