/*
 * Fills an entry for a hero. The name is built from hero and quality together, while the frame has
 * its own setter, so a change of quality needs both calls.
 */
namespace Client.Ui;

/// <summary>A hero who can wear an item.</summary>
public sealed class NGetPlayerItem : Component
{
    [Authored] public Picture _iconSprite { get; set; } = null!;
    [Authored] public Label _name { get; set; } = null!;
    [Authored] public Sprite iconQuality { get; set; } = null!;

    public void SetPlayerItemName(int actorId, int quality) => _name.Text = NManagerGame.QualityNameText(quality, actorId);

    public void SetIconSprite(string iconname) => NManagerGame.LoadHeroIcon(iconname, picture => _iconSprite.Texture = picture);

    public void SetIconQuality(int quality) => iconQuality.SpriteName = NManagerGame.LittleQualityNameByInt(quality);
}
