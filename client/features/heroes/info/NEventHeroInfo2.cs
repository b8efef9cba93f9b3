/*
 * Fills in level, name, introduction, portrait and class of a hero whom the player has, and leaves
 * the portrait to NEventHeroIcon. Both the record and the table row are checked first, so the
 * panel is never half changed.
 */
namespace Client.Features;

/// <summary>Tells who one of the player's heroes is.</summary>
public sealed class NEventHeroInfo2 : Component
{
    [Authored] public NEventLV2 m_lv { get; set; } = null!;
    [Authored] public Label m_name { get; set; } = null!;
    [Authored] public Label m_desc { get; set; } = null!;
    [Authored] public NEventHeroIcon m_heroIcon { get; set; } = null!;

    /// <summary>The sign of its class.</summary>
    [Authored] public Sprite m_heroType { get; set; } = null!;

    public void Event(int heroId)
    {
        if (NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(heroId) is not { } card || NGlobal.HeroInfoList[heroId] is not { } hero)
            return;

        m_lv.Event(card.Level);
        m_name.Text = hero.Name;
        // Keeps the first line; a text without a line break stays whole.
        m_desc.Text = hero.Introduce.Split('\n')[0];
        m_heroIcon.Event(heroId);
        m_heroType.SpriteName = NManagerGame.GetActorMoveType(heroId);
    }
}
