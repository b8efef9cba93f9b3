using System.Collections;

namespace Client.Features;

/// <summary>Goes one way for a hero who has learnt a skill with the new quality, and another for one who hasn't.</summary>
public sealed class NEventQualityOrderActivity : NEventStarOrderActivity
{
    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;
    [Authored] public List<NEventContainerActivity> m_eventActivitySkill { get; set; } = [];
    [Authored] public List<NEventContainerActivity> m_eventActivityNoSkill { get; set; } = [];

    protected override IEnumerable<NEventContainerActivity> Containers => m_eventActivitySkill.Concat(m_eventActivityNoSkill);

    public override IEnumerator CrontabEvent()
    {
        var game = NGlobal.MGame;
        bool learnt = game.CardInfoPackage.GetOwnedCardInfo(m_treeRoot.Value<int>("_cardId")) is { } hero && game.IsUnLockSkill(hero.Quality);
        m_eventActivity = learnt ? m_eventActivitySkill : m_eventActivityNoSkill;
        return base.CrontabEvent();
    }
}
