namespace Client.Features;

/// <summary>The rewards for the ranks that a player reaches.</summary>
public sealed class UIRankAwards : NViewBase
{
    [Authored] public RankingType ranking { get; set; }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_rankAwards", (int)ranking);
    }
}
