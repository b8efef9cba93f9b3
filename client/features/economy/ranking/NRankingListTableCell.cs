/*
 * Draws one competitor and keeps him, so that a later tap can show his team in the tips that
 * UILuaRankingList holds for all rows. The same cell serves as a table row and as the player's own
 * place at the foot, where the panel calls DrawCell directly.
 */
namespace Client.Features;

/// <summary>A player in a ranking. The first three have medals; a touch tells of the team.</summary>
public sealed class NRankingListTableCell : NTableCell2
{
    private const int Medals = 3;
    private const int NoVip = -1;

    private Competitor? competitorData;

    [Authored] public Label m_playerName { get; set; } = null!;
    [Authored] public Label m_playerLevel { get; set; } = null!;
    [Authored] public Label value { get; set; } = null!;
    [Authored] public PlayerHeadIcon m_actorIcon { get; set; } = null!;
    [Authored] public NPictureNumberNoTree m_rankingNumber { get; set; } = null!;
    [Authored] public Sprite m_sprite_123 { get; set; } = null!;
    public override void DrawCell(int index, object? data)
    {
        // Data of another kind leaves the cell as it was, with the former competitor still behind
        // a tap.
        if (data is not Competitor competitor)
            return;

        competitorData = competitor;
        bool medal = competitor.Ranking is >= 1 and <= Medals;
        m_sprite_123.Node.SetActive(medal);
        // Rank 2 shows the sprite "c2ph2" and no digits, rank 4 shows digits and no medal, and
        // rank 0 or less shows neither.
        m_rankingNumber.Node.SetActive(!medal && competitor.Ranking > 0);
        if (medal)
            m_sprite_123.SpriteName = $"c2ph{competitor.Ranking}";
        else
            m_rankingNumber.SetPictureNum(competitor.Ranking, NCompetitorTips.Digits);

        m_playerName.Text = competitor.UserName;
        m_playerLevel.Text = competitor.UserLevel.AsText();
        m_actorIcon.SetPlayerHeadIcon(competitor.Icon, competitor.IconKuang, competitor.UserLevel, NoVip);
        value.Text = NDataRankingPackage.FormatNumber(competitor.FightingNum.AsText());
    }

    protected override void OnClick()
    {
        // The panel has one for all its rows.
        if (competitorData is null || Node.GetAbove<UILuaRankingList>()?.m_competitorTips is not { } tips || tips.Node.ActiveSelf)
            return;

        tips.Node.SetActive(true);
        tips.SetCompetitorTips(competitorData, "");
    }
}
