/*
 * Runs the ranking panel: a tab or the opening intent picks a type, and Choose marks the tab and
 * requests that list. The reply is pushed down the tree as "_ranking", while the player's own row
 * is drawn directly. CurRankType in the shared package tells which reply is still wanted.
 */
namespace Client.Features;

/// <summary>Who is first: players by what the tab names, and the player's own place at the foot.</summary>
public sealed class UILuaRankingList : NViewBase
{
    private const string CloseTips = "_BackView";

    [Authored] public NUIWidgetTab[] tabs { get; set; } = [];
    [Authored] public NRankingListTableCell own { get; set; } = null!;
    [Authored] public NCompetitorTips m_competitorTips { get; set; } = null!;

    private static NDataRankingPackage Rankings => NGlobal.MGame.RankPackage;

    /// <param name="data">With "RankType" for the ranking to begin with.</param>
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_competitorTips.Node.SetActive(false);
        // Without an intent this is 1; with three tabs, 9 becomes 3. Clamp throws if there is no
        // tab at all.
        Choose(Math.Clamp(data?.Value<int>("RankType") ?? 1, 1, tabs.Length));
    }

    public void Tab1() => Choose(1);
    public void Tab2() => Choose(2);
    public void Tab3() => Choose(3);

    protected override void Start() => TreeRoot?.AddListener(CloseTips, (_, _) => m_competitorTips.Node.SetActive(false));

    private void Choose(int type)
    {
        Rankings.CurRankType = type;
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].State = i + 1 == type;
        NRequest.AllRankingRequest(type, ranking =>
        {
            // A slow reply for a tab that was left must not overwrite the newer one.
            if (Rankings.CurRankType != type)
                return;

            Push("_ranking", ranking);
            own.DrawCell(0, ranking.UserCompetitor);
        });
    }
}
