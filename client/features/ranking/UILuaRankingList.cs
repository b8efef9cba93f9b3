namespace Client.Features;

/// <summary>Who is first: players or guilds by what the tab names, and the player's own place at the foot.</summary>
public sealed class UILuaRankingList : NViewBase
{
    private const string CloseTips = "_BackView";

    [Authored] public NUIWidgetTab[] tabs { get; set; } = [];
    [Authored] public NRankingListTableCell own { get; set; } = null!;

    /// <summary>Says why the player has no place.</summary>
    [Authored] public Label nowhere { get; set; } = null!;
    [Authored] public NCompetitorTips m_competitorTips { get; set; } = null!;

    /// <summary>Leads to the rewards for ranks, where a ranking has some. The point says that one waits.</summary>
    [Authored] public Node awards { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    private static NDataRankingPackage Rankings => NGlobal.MGame.RankPackage;

    /// <param name="data">With "RankType" for the ranking to begin with.</param>
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_competitorTips.Node.SetActive(false);
        Choose(RankKind.Of(data?.Value<int>("RankType") ?? 0));
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowAwards(RankKind.Of(Rankings.CurRankType));
    }

    public void OpenAwards()
    {
        if (RankKind.Of(Rankings.CurRankType).Awards is { } awards)
            NRequest.RequestSyncRankingAwards((int)awards.Ranking, () => Views.Replace(awards.Panel));
    }

    protected override void Start()
    {
        TreeRoot?.AddListener(CloseTips, (_, _) => m_competitorTips.Node.SetActive(false));
        foreach (var (tab, kind) in tabs.Zip(RankKind.All))
            EventListener.Get(tab.Node).Click += _ => Choose(kind);
    }

    private void Choose(RankKind kind)
    {
        Rankings.CurRankType = kind.Type;
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].State = RankKind.All[i] == kind;
        // Until the answer comes, the rows of another ranking would pass for this one's.
        Push("_ranking");
        own.Node.SetActive(false);
        nowhere.Node.SetActive(false);
        NRequest.AllRankingRequest(kind.Type, ranking =>
        {
            if (Rankings.CurRankType != kind.Type)
                return;

            Push("_ranking", ranking);
            object? mine = ranking.RankingGuildInfoList is { } guilds ? guilds.MyRankingGuildInfo : ranking.UserCompetitor is { Ranking: > 0 } self ? self : null;
            own.Node.SetActive(mine != null);
            nowhere.Node.SetActive(mine == null);
            nowhere.Text = NManagerLanguage.TextByKeyAndValue(ranking.RankingGuildInfoList != null ? "rank_guildless" : "rank_nowhere");
            own.DrawCell(0, mine);
        });
        ShowAwards(kind);
    }

    private void ShowAwards(RankKind kind)
    {
        awards.SetActive(kind.Awards != null);
        point.SetActive(false);
        if (kind.Awards is { } rewards)
        {
            // Another tab may have been chosen by then.
            NManagerNet.Instance.Look(() => NRequest.RequestSyncRankingAwards((int)rewards.Ranking, () => point.SetActive(Rankings.CurRankType == kind.Type
                && NGlobal.SysRankingAwardList.GetRankingAwardByType((int)rewards.Ranking)?.Exists(static award => RankAwardCell.StateOf(award) == EAwardStatus.CanGet) == true)));
        }
    }
}
