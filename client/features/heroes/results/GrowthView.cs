using System.Globalization;

namespace Client.Features;

/// <summary>Base of the panels that compare a hero with what it was before its last step. A tap leads to the second part.</summary>
public abstract class GrowthView : NViewBase
{
    private const int Earned = 779;

    [Authored] public Node m_firstObj { get; set; } = null!;
    [Authored] public Node m_secondObj { get; set; } = null!;

    protected static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    protected int m_cardId { get; private set; }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_firstObj.SetActive(true);
        m_secondObj.SetActive(false);
        m_cardId = data?.Value<int>("_cardId") ?? 0;
    }

    public abstract void OpenSecondPanelClick();

    /// <summary>Who goes back misses neither the second part nor what follows on it.</summary>
    public override void KeyBack() => OpenSecondPanelClick();

    protected void OpenSecond()
    {
        m_firstObj.SetActive(false);
        m_secondObj.SetActive(true);
        Push("_animation2");
    }

    protected void CompareStrength()
    {
        Compare("_fightNumber", NActorHero.HeroFight, "0");
        Compare("_hpNumber", static card => NActorHero.FakeHeroHP(card, null, 1, 1, EActorSide.EAS_None), "0");
    }

    /// <summary>Shows a value of the hero before and after.</summary>
    protected void Compare(string key, Func<OwnedCardInfo, FP> value, string format)
    {
        if (Heroes.GetOwnedCardInfo(m_cardId) is not { } now)
            return;

        Push(key, NIntent.With(("_param1", Text(Heroes.GetOldOwnCardInfo(m_cardId) ?? now)), ("_param2", Text(now))));

        string Text(OwnedCardInfo card) => value(card).AsFloat() is var number && format == "0"
            ? ((int)MathF.Floor(number)).AsText()
            : number.ToString(format, CultureInfo.InvariantCulture);
    }

    /// <param name="next">The text that promises the next reward.</param>
    protected void ShowRewards(int next)
    {
        Push("_getRewardsValue", Promise(Earned, Heroes.getRewardsValue));
        Push("_nextRewardsValue", Promise(next, Heroes.nextRewardsValue));

        static string Promise(int text, int count) => count < 1 ? "" : NManagerLanguage.TextByKeyAndValue(text, count);
    }
}
