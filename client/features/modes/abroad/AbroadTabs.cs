/*
 * Shows one of three pages and asks for its data anew whenever the tab changes. The score page
 * loads itself, while the answers for ranking and ladder reach their pages as broadcasts.
 */
namespace Client.Features;

/// <summary>The fights for score, their ranking, and the masters' ladder.</summary>
public sealed class AbroadTabs : NUIWidgetToggle
{
    /// <summary>
    /// The same numbers pick the page in pages, so both must keep one order.
    /// </summary>
    public const int Score = 0, Ranking = 1, Masters = 2;

    private const int Shown = 50;

    /// <summary>One for each tab.</summary>
    [Authored] public Node[] pages { get; set; } = [];
    [Authored] public ScoreGamePage scorePage { get; set; } = null!;

    public int Open { get; private set; }

    public override void TabChanged(int iCurrentTab)
    {
        base.TabChanged(iCurrentTab);
        Open = iCurrentTab;
        pages.ShowOnly(iCurrentTab);
        // An index other than Score and Masters asks for the ranking.
        if (iCurrentTab == Score)
            scorePage.Load();
        else if (iCurrentTab == Masters)
            NRequest.RequestMasterGame(refresh: false);
        else
            NRequest.RequestScoreRanking(Shown, reply => NForestRoot.Broadcast("_scoreRanking", reply.CrossServerPvpScoreRank));
    }
}
