/*
 * Sizes the sprite by award type, 76 by 24 for EXP and 60 by 40 otherwise, then gives it that
 * type's icon.
 */
namespace Client.Ui;

/// <summary>The sign of a kind of reward.</summary>
public sealed class NRewardCurrency : Component
{
    [Authored] public Sprite m_sprite { get; set; } = null!;

    public void Event(int awardType)
    {
        (m_sprite.Width, m_sprite.Height) = awardType == (int)CommonAwardType.EXP ? (76, 24) : (60, 40);
        m_sprite.SpriteName = NManagerGame.SetAwardIcon(awardType);
    }
}
