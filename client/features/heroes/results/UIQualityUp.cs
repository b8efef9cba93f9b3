namespace Client.Features;

/// <summary>What a higher quality has made of a hero, and then the skill that it has learnt.</summary>
public sealed class UIQualityUp : GrowthView
{
    private const int NextReward = 780;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_objectInit");
        Push("_cardId", m_cardId);
        Push("_animation");
        if (Heroes.GetOwnedCardInfo(m_cardId)?.Quality == (int)ECardQuality.Blue)
        {
            NViewContainerBase.Instance?.ShowFilm("25", new(245, -195, 0), new(640, 480, 1), true, null);
            NGlobal.MGame.FirstBlueHero = true;
        }

        CompareStrength();
        ShowRewards(NextReward);
        NForestRoot.Broadcast("_cardPoint");
    }

    public override void OpenSecondPanelClick()
    {
        if (m_firstObj.ActiveSelf)
            OpenSecond();
        else
            Views.Back();
    }
}
