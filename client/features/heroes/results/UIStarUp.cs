namespace Client.Features;

/// <summary>What another star has made of a hero, and then the reward if there is one.</summary>
public sealed class UIStarUp : GrowthView
{
    private const int StarsPerCrown = 8;
    private const int NextReward = 781;
    private const int AfterStar = 2;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_cardId", m_cardId);
        Push("_objectInit");
        Push("_starUpAnimation");
        bool crown = Heroes.GetOwnedCardInfo(m_cardId)?.Star % StarsPerCrown == 0;
        Push("_upStarLabel", NManagerLanguage.TextByKeyAndValue(crown ? "GetCrown_banner" : "starup_successful"));
        Push("_upStarReward", NManagerLanguage.TextByKeyAndValue(crown ? "Crown_rewards" : "starup_rewards"));
        CompareStrength();
        Compare("_powerNumber", NActorHero.HeroStrGrowth, "0.00");
        Compare("_dexNumber", NActorHero.HeroDexGrowth, "0.00");
        Compare("_intNumber", NActorHero.HeroIntelGrowth, "0.00");
        ShowRewards(NextReward);
        NManagerSoundEffect.Instance?.PlaySound("starup");
    }

    public override void OpenSecondPanelClick()
    {
        if (m_firstObj.ActiveSelf && Heroes.getRewardsValue >= 1)
        {
            OpenSecond();
            return;
        }

        Views.Back();
        if (NGlobal.MGame.HasInspire && NGlobal.SysInspireList.GetCanInspires(m_cardId).Count > 0)
            NContainerLobby.Instance?.CallScript("OpenInspireActivatePanel", m_cardId, AfterStar);
    }
}
