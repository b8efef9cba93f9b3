/*
 * Draws one past fight in a table cell and starts its replay on request. DrawCell stores the fight
 * in history, from which HasAttacked and PlayVideo read, so the replay belongs to the row drawn
 * last. The cell takes the local player's side: it shows the other player, whether the local one
 * attacked, and what the fight did to the rank.
 */
using System.Text;

namespace Client.Features;

/// <summary>A fight of the arena that is over, to be watched again.</summary>
public sealed class NHistoryListCell : NTableCell2
{
    private const int NoRecord = 785;

    private CompetitionHistory history = new();

    [Authored] public PlayerHeadIcon m_actorIcon { get; set; } = null!;
    [Authored] public Label m_actorName { get; set; } = null!;
    [Authored] public Label m_timer { get; set; } = null!;
    [Authored] public Label m_atkOrDef { get; set; } = null!;

    /// <summary>Seen after a victory, and after a defeat.</summary>
    [Authored] public Node[] m_winOrLose { get; set; } = [];

    /// <summary>Arrows, and the places that were won or lost.</summary>
    [Authored] public Node[] m_upOrDown { get; set; } = [];
    [Authored] public Label m_upNum { get; set; } = null!;
    [Authored] public Color m_winColor { get; set; }
    [Authored] public Color m_loseColor { get; set; }
    [Authored] public Node replayBtnObj { get; set; } = null!;

    /// <summary>
    /// UserCompetitor is the attacker of the fight and Competitor the defender. DrawCell uses this
    /// to pick the opponent, PlayVideo to work out who won.
    /// </summary>
    private bool HasAttacked => history.UserCompetitor?.UserId == NGlobal.MGame.UserID;

    public override void DrawCell(int index, object? data)
    {
        history = (CompetitionHistory)data!;
        var other = (HasAttacked ? history.Competitor : history.UserCompetitor) ?? new();
        m_actorIcon.SetPlayerHeadIcon(other.Icon, other.IconKuang, other.UserLevel);
        m_actorName.Text = other.UserName;
        m_atkOrDef.Text = NManagerLanguage.TextByKeyAndValue(HasAttacked ? "pvp_attack" : "pvp_defense");
        m_timer.Text = NManagerGame.GetCompetitionedTime(history.CompetitionedTime);

        // RankingUpOrDown is used as a size, and Result gives the direction. A value of 3 shows
        // "+3" with the first arrow after a victory and "-3" with the second after a defeat. At 0
        // both arrows are off and the text is a blank.
        bool moved = history.RankingUpOrDown > 0;
        m_winOrLose[0].SetActive(history.Result);
        m_winOrLose[1].SetActive(!history.Result);
        m_upOrDown[0].SetActive(moved && history.Result);
        m_upOrDown[1].SetActive(moved && !history.Result);
        m_upNum.Text = moved ? $"{(history.Result ? '+' : '-')}{history.RankingUpOrDown}" : " ";
        m_upNum.Color = history.Result ? m_winColor : m_loseColor;
        replayBtnObj.SetActive(history.IsDisplay);
    }

    public void PlayVideo()
    {
        if (history.Video is not { Data.Length: > 0 } video)
        {
            Views.Tip(NoRecord);
            return;
        }

        // Result tells how the local player fared, but Replay gets whether the attacker won, hence
        // the comparison. Attacked and won gives true, defended and lost gives true, defended and
        // won gives false. A missing beast becomes an empty info, so each beast list has one
        // entry.
        NRequest.StartArenaFight(new()
        {
            gameType = EGameType.EGT_PVPVideo,
            playerCardInfo = [.. video.Attack],
            enemyPlayerCardInfo = [.. video.Defence],
            shenShouInfo = [video.CompetitorShenShouAttack ?? new()],
            enemyShenShouInfo = [video.CompetitorShenShouDefence ?? new()],
            Replay = new(Encoding.UTF8.GetString(video.Data.Span), HasAttacked == history.Result, Card(history.UserCompetitor), Card(history.Competitor)),
        }, PlayerTeamIndex.PlayerTeam_Pvp_Attack);
    }

    private static ReplayPlayer? Card(Competitor? player) => player is null ? null : new(player.UserName, player.IconKuang, player.Icon, player.UserLevel);
}
