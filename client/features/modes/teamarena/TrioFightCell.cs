/*
 * Draws one finished fight as the player saw it and replays its rounds. DrawCell keeps the record
 * in a field that the three play methods read later, so they act on whichever fight the cell drew
 * last.
 */
namespace Client.Features;

/// <summary>A fight of three teams that is over.</summary>
public sealed class TrioFightCell : NTableCell
{
    private APvpHistory fight = new();

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label side { get; set; } = null!;
    [Authored] public Label time { get; set; } = null!;

    /// <summary>Seen after a victory, and after a defeat.</summary>
    [Authored] public Node[] result { get; set; } = [];

    /// <summary>Arrows, and the places that were won or lost.</summary>
    [Authored] public Node[] arrow { get; set; } = [];
    [Authored] public Label change { get; set; } = null!;

    /// <summary>Show the fights again, of which there were two or three.</summary>
    [Authored] public Node[] replay { get; set; } = [];

    public void PlayFirst() => NRequest.ShowTeamFight(fight, 0);

    public void PlaySecond() => NRequest.ShowTeamFight(fight, 1);

    public void PlayThird() => NRequest.ShowTeamFight(fight, 2);

    public override void DrawCell(int index, object? data)
    {
        fight = (APvpHistory)data!;
        // The player can be on either side of the record: their own id in UserCompetitor means
        // that they attacked, and a missing UserCompetitor counts as defence.
        bool attacked = fight.UserCompetitor?.UserId == NGlobal.MGame.UserID, moved = fight.RankingUpOrDown > 0;
        var other = (attacked ? fight.Competitor : fight.UserCompetitor) ?? new();
        head.SetPlayerHeadIcon(other.Icon, other.IconKuang, other.UserLevel);
        player.Text = other.UserName;
        side.Text = NManagerLanguage.TextByKeyAndValue(attacked ? "pvp_attack" : "pvp_defense");
        time.Text = NManagerGame.GetCompetitionedTime(fight.CompetitionedTime);
        result[0].SetActive(fight.Result);
        result[1].SetActive(!fight.Result);
        // A change of 3 with a defeat shows the second arrow and "3"; a change of 0 hides both
        // arrows and empties the text.
        arrow[0].SetActive(moved && fight.Result);
        arrow[1].SetActive(moved && !fight.Result);
        // Two videos show buttons 0 and 1 and hide the third. Without a Video the comparison with
        // null is false, so each button hides.
        for (int i = 0; i < replay.Length; i++)
            replay[i].SetActive(i < fight.Video?.Videos.Count);
        change.Text = moved ? fight.RankingUpOrDown.AsText() : "";
    }
}
