namespace Client.Features;

/// <summary>Who has been through a level with the weakest teams. A touch beside it closes it.</summary>
public sealed class AncientThrough : Component
{
    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label player { get; set; } = null!;

    /// <summary>One for each battle, with how strong it was.</summary>
    [Authored] public TrioTeam[] team { get; set; } = [];
    [Authored] public Label[] power { get; set; } = [];

    public void Show(AncientLeveThroughResponse record)
    {
        Node.SetActive(true);
        var one = record.PlayerInfo;
        head.SetPlayerHeadIcon(one.Icon, one.Iconkuang, one.Level);
        player.Text = one.NickName;
        CardInfo?[] teams = [record.FirstCardInfo, record.SecondCardInfo];
        for (int i = 0; i < team.Length; i++)
        {
            var fought = teams[i] ?? new();
            CompetitorActor[] heroes = [.. new[] { fought.CompetitorActor1, fought.CompetitorActor2, fought.CompetitorActor3, fought.CompetitorActor4 }.OfType<CompetitorActor>()];
            team[i].Node.SetActive(heroes.Length > 0);
            team[i].Show(heroes);
            for (int hero = 0; hero < heroes.Length; hero++)
                TellOf(heroes[hero], team[i].hero[hero]);
            power[i].Text = heroes.Length > 0 ? (fought.FinghtNum1 + fought.FinghtNum2 + fought.FinghtNum3 + fought.FinghtNum4).AsText() : "";
        }
    }

    public void Close() => Node.SetActive(false);

    /// <summary>Whoever wants to fight as well may not know the hero.</summary>
    private void TellOf(CompetitorActor hero, NActorIcon icon)
    {
        var hold = icon.Node.GetOrAdd<NAncientIconSelect>();
        (hold.actorId, hold.father) = (hero.SkinId != 0 ? hero.SkinId : hero.ActorId, Node);
    }
}
