namespace Client.Features;

/// <summary>A fight of three teams that is over.</summary>
public sealed class TrioFightCell : NTableCell
{
    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;
    [Authored] public Label side { get; set; } = null!;
    [Authored] public Label time { get; set; } = null!;

    /// <summary>Seen after a victory, and after a defeat.</summary>
    [Authored] public Node[] result { get; set; } = [];

    /// <summary>Arrows, and the places that were won or lost.</summary>
    [Authored] public Node[] arrow { get; set; } = [];
    [Authored] public Label change { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        var fight = (APvpHistory)data!;
        bool attacked = fight.UserCompetitor?.UserId == NGlobal.MGame.UserID, moved = fight.RankingUpOrDown > 0;
        var other = (attacked ? fight.Competitor : fight.UserCompetitor) ?? new();
        head.SetPlayerHeadIcon(other.Icon, other.IconKuang, other.UserLevel);
        player.Text = other.UserName;
        side.Text = NManagerLanguage.TextByKeyAndValue(attacked ? "pvp_attack" : "pvp_defense");
        time.Text = NManagerGame.GetCompetitionedTime(fight.CompetitionedTime);
        result[0].SetActive(fight.Result);
        result[1].SetActive(!fight.Result);
        arrow[0].SetActive(moved && fight.Result);
        arrow[1].SetActive(moved && !fight.Result);
        change.Text = moved ? fight.RankingUpOrDown.AsText() : "";
    }
}
