using System.Collections;

namespace Client.Features;

/// <summary>Shows the stars of a hero with a crown behind them. Every eighth star turns into a crown, or into a better one.</summary>
public sealed class NEventContainerActivityAndStarwithCrown : NEventContainerActivityAndStar
{
    private Node Crown => m_eventObjects[^1];

    /// <summary>Shows the crown that the hero had before.</summary>
    public override void Init()
    {
        base.Init();
        Crown.SetActive(HeroStars > StarsPerCrown);
        Paint((HeroStars - 1) / StarsPerCrown);
    }

    public override IEnumerator Event()
    {
        if (Stars != 0 || HeroStars == 0)
            return base.Event();

        Paint(HeroStars / StarsPerCrown);
        return Shine(Crown);
    }

    private void Paint(int crowns)
    {
        foreach (var sprite in Crown.GetAllBelow<Sprite>(alsoInactive: true))
            sprite.SpriteName = $"crown{crowns}";
    }
}
