/*
 * Draws a row from either a Competitor or a RankingGuildInfo, and opens the panel's tips on a
 * touch. Both kinds go through Draw, which chooses between medal and number and fills the texts. A
 * player's icon and value follow CurRankType, so that has to be set before the rows are drawn.
 */
namespace Client.Features;

/// <summary>A player or a guild in a ranking. The first three have medals; a touch tells of the player's team.</summary>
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
    [Authored] public Sprite valueIcon { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        // A cell that goes from a player to a guild gets null here, so a touch can't show the
        // former player's team.
        competitorData = data as Competitor;
        if (competitorData is { } player)
        {
            var kind = RankKind.Of(NGlobal.MGame.RankPackage.CurRankType);
            Draw(player.Ranking, player.UserName, player.UserLevel, kind.Icon, kind.Value(player));
            m_actorIcon.SetPlayerHeadIcon(player.Icon, player.IconKuang, player.UserLevel, NoVip);
        }
        else if (data is RankingGuildInfo guild)
        {
            Draw(guild.Ranking, guild.GuildName, guild.GuildLv, "ui_trophy", guild.GuildScore);
            m_actorIcon.SetGuildIcon(guild.Icon, guild.IconKuang, guild.GuildLv);
        }
    }

    /// <summary>
    /// A guild's row does nothing, and tips that are already open stay with the player they show.
    /// </summary>
    protected override void OnClick()
    {
        // The panel has one for all its rows.
        if (competitorData is null || Node.GetAbove<UILuaRankingList>()?.m_competitorTips is not { } tips || tips.Node.ActiveSelf)
            return;

        tips.Node.SetActive(true);
        tips.SetCompetitorTips(competitorData, "");
    }

    private void Draw(int ranking, string name, int level, string icon, int? count)
    {
        // Rank 2 shows the sprite "c2ph2" and rank 4 its number; at 0 or below both are hidden.
        bool medal = ranking is >= 1 and <= Medals;
        m_sprite_123.Node.SetActive(medal);
        m_rankingNumber.Node.SetActive(!medal && ranking > 0);
        if (medal)
            m_sprite_123.SpriteName = $"c2ph{ranking}";
        else
            m_rankingNumber.SetPictureNum(ranking, NCompetitorTips.Digits);

        (m_playerName.Text, m_playerLevel.Text) = (name, level.AsText());
        // A null count hides the icon and empties the text, while 0 is still shown. 1234567 is
        // written as "1,234,567".
        valueIcon.Node.SetActive(count != null);
        (valueIcon.SpriteName, value.Text) = (icon, count is { } merit ? NDataRankingPackage.FormatNumber(merit.AsText()) : "");
    }
}
