/*
 * Switches the arena's pages: a tab change shows the page of that index, then broadcasts the event
 * that fills it. The record is asked of the server first and broadcast only from the reply; index
 * 1 broadcasts nothing here.
 */
namespace Client.Features;

/// <summary>Rivals, teams, record and rewards.</summary>
public sealed class TeamArenaTabs : NUIWidgetToggle
{
    public const int Records = 2;
    private const int Rivals = 0;
    private const int Rewards = 3;

    /// <summary>One for each tab.</summary>
    [Authored] public Node[] pages { get; set; } = [];

    public override void TabChanged(int iCurrentTab)
    {
        base.TabChanged(iCurrentTab);
        pages.ShowOnly(iCurrentTab);
        if (iCurrentTab == Rivals)
            NForestRoot.Broadcast("_content1");
        else if (iCurrentTab == Records)
            NRequest.APvpCompetitiorHistoryListRequest(static () => NForestRoot.Broadcast("_apvpRecord"));
        else if (iCurrentTab == Rewards)
            NForestRoot.Broadcast("_rankAwards", (int)RankingType.APVP_RANKING);
    }
}
