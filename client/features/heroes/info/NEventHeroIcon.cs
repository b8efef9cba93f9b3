/*
 * Fills portrait, frame and stars from the player's record of a hero; without a record, what was
 * shown stays. The portrait goes by the hero's own number, not by his skin as in NEventCardIcon.
 */
namespace Client.Features;

/// <summary>The portrait of one of the player's heroes with its frame and stars.</summary>
public sealed class NEventHeroIcon : Component
{
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Sprite m_quality { get; set; } = null!;
    [Authored] public NEventStar2 m_star { get; set; } = null!;

    public void Event(int heroId)
    {
        if (NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(heroId) is not { } card)
            return;

        NManagerGame.LoadHeroIcon(NGlobal.HeroInfoList[heroId]?.UIIcon ?? "", picture => m_icon.Texture = picture);
        m_quality.SpriteName = NManagerGame.QualityNameByInt(card.Quality);
        // The remainder starts the stars over, with 0 at each full crown.
        m_star.Event(card.Star % NActorIcon.StarsPerCrown);
    }
}
