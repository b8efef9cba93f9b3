using System.Collections;

namespace Client.Features;

/// <summary>Shows the stars of a hero; the newest comes last, with sparks.</summary>
public class NEventContainerActivityAndStar : NEventContainerActivity
{
    protected const int StarsPerCrown = 8;

    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;

    /// <summary>The sparks.</summary>
    [Authored] public Node m_startParticle { get; set; } = null!;

    /// <summary>Seconds for the newest star.</summary>
    [Authored] public float m_timeParticleInterval { get; set; } = 1;

    /// <summary>How many stars stand in the row; eight make a crown.</summary>
    protected virtual int Stars => HeroStars % StarsPerCrown;

    /// <summary>All that the hero has earned.</summary>
    protected int HeroStars => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(m_treeRoot.Value<int>("_cardId"))?.Star ?? 0;

    /// <summary>Shows those that the hero had before.</summary>
    public override void Init()
    {
        base.Init();
        foreach (var star in m_eventObjects.Take(Stars - 1))
            star.SetActive(true);
        m_startParticle.SetActive(false);
    }

    public override IEnumerator Event()
    {
        int newest = Stars - 1;
        bool shines = newest >= 0 && newest < m_eventObjects.Count;
        foreach (var star in shines ? m_eventObjects.Take(newest) : m_eventObjects)
            star.SetActive(true);
        if (shines)
            yield return StartRoutine(Shine(m_eventObjects[newest]));
    }

    protected IEnumerator Shine(Node newest)
    {
        m_startParticle.LocalPosition = newest.LocalPosition;
        m_startParticle.SetActive(true);
        newest.SetActive(true);
        newest.Get<ClipPlayer>()?.Play();
        yield return m_timeParticleInterval;
    }
}
