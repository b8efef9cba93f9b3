/*
 * Fills an entry with a name, a picture and a quality frame. Hero and level pictures go to the
 * same _iconSprite, so the one that arrives last is seen.
 */
namespace Client.Ui;

/// <summary>A level where an item can be got.</summary>
public sealed class NGetAccessItem : Component
{
    [Authored] public Picture _iconSprite { get; set; } = null!;
    [Authored] public Label _name { get; set; } = null!;
    [Authored] public Sprite m_quality { get; set; } = null!;

    public void SetAccessName(string name) => _name.Text = name;

    public void SetIconSprite(string iconname) => NManagerGame.LoadHeroIcon(iconname, picture => _iconSprite.Texture = picture);

    public void SetLevlIcon(string icon, bool isVisibale)
    {
        // A hidden icon loads nothing and keeps its earlier picture.
        if (isVisibale)
            NManagerGame.LoadLevelIcon(icon, picture => _iconSprite.Texture = picture);
        _iconSprite.Node.SetActive(isVisibale);
    }

    public void SetBossQuality(int bossQuality, bool isVisibale)
    {
        // The frame's sprite is set even while it is hidden.
        m_quality.Node.SetActive(isVisibale);
        m_quality.SpriteName = NManagerGame.LittleQualityNameByInt(bossQuality);
    }
}
