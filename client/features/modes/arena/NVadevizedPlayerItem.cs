/*
 * Shows one arena opponent and keeps that Competitor, so that the later taps, for details or for a
 * fight, act on whoever was shown last. SetCompetitorActor has to run first. The tips and
 * m_content1 are not authored, so other code must assign both before the item is filled or tapped.
 */
namespace Client.Features;

/// <summary>Somebody to fight in the arena.</summary>
public sealed class NVadevizedPlayerItem : Component
{
    private Competitor competitor = new();

    [Authored] public PlayerHeadIcon m_competitorActor { get; set; } = null!;
    [Authored] public Label m_playerName { get; set; } = null!;
    [Authored] public Label m_powerNum { get; set; } = null!;
    [Authored] public NPictureNumberNoTree rankPic { get; set; } = null!;

    /// <summary>Tells more of the player.</summary>
    public NCompetitorTips m_competitorTips { get; set; } = null!;

    /// <summary>Offers what it takes to fight now.</summary>
    public NDataCompititionContent m_content1 { get; set; } = null!;

    public void SetCompetitorActor(Competitor m_competitor)
    {
        competitor = m_competitor;
        // The tips may still describe the competitor shown before, so they close whenever the item
        // is filled again.
        m_competitorTips.Node.SetActive(false);
        // A VIP level of 0 is passed on as NoVip.
        m_competitorActor.SetPlayerHeadIcon(competitor.Icon, competitor.IconKuang, competitor.UserLevel, competitor.VipLevel > 0 ? competitor.VipLevel : PlayerHeadIcon.NoVip);
        rankPic.SetPictureNum(competitor.Ranking, NCompetitorTips.Digits);
        m_playerName.Text = competitor.UserName;
        m_powerNum.Text = competitor.FightingNum.AsText();
    }

    public void ChickCompetitorTips()
    {
        // While the tips are open, a further tap leaves them as they are.
        if (m_competitorTips.Node.ActiveSelf)
            return;

        m_competitorTips.Node.SetActive(true);
        m_competitorTips.SetCompetitorTips(competitor, "");
    }

    public void ClickReadyRpc() => m_content1.WhenReady(() => NRequest.CompetitionStartRequest(competitor));
}
