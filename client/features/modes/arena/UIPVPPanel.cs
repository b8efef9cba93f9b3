namespace Client.Features;

/// <summary>The arena: whom to fight, what was fought, and its rules.</summary>
public sealed class UIPVPPanel : NViewBase
{
    /// <summary>The scripts begin with the arena's own ranking while this panel is on top.</summary>
    private const int Rankings = 1;
    private const int Shop = 2;
    private const float CelebrateAfter = 0.5f;

    [Authored] public NUIWidgetPVP m_pUIPVP { get; set; } = null!;

    /// <summary>Tells of one player.</summary>
    [Authored] public Node playerTipsObj { get; set; } = null!;

    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    private static NDataCompetitionPackage Arena => NGlobal.MGame.CompetionPackage;

    /// <summary>What the rules are shown for.</summary>
    public static NIntent RankOf(OpenCompetitionResponse page) =>
        NIntent.With(("_curRanking", page.Ranking), ("_awardMailId", page.MyArawdmailId));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data?.Value<OpenCompetitionResponse>("competitionData") is not { } page)
            return;

        playerTipsObj.SetActive(false);
        Push("_compititionContent1", page.CompetitionedNum);
        Push("_pvpAttackTeam", PlayerTeamIndex.PlayerTeam_Pvp_Attack);
        Push("_competitors", page.Competitors);
        Push("_pictureNum", page.Ranking);
        Arena.CurRank = page.Ranking;
        Push("_ruleConent3", RankOf(page));
        Push("_inCompetitionPonit", NGlobal.MGame.sync_isNewCompetition);
        Push("_competitionRewardBtnPoint", Arena.GetAwardBtnPoint());
        Push("_buttonEnabel", true);
        m_pUIPVP.SetData();
        Invoke(Celebrate, CelebrateAfter);
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Push("_competitionRewardBtnPoint", Arena.GetAwardBtnPoint());
        Push("_compititionContent1", Arena.CurCompetionCount);
    }

    /// <summary>What is told of a rival closes first.</summary>
    public override void KeyBack()
    {
        if (playerTipsObj.ActiveSelf)
            playerTipsObj.SetActive(false);
        else
            base.KeyBack();
    }

    /// <summary>An attack may have cost the player's place. Who is looking at the record sees it there.</summary>
    public void HearOfAttack()
    {
        NRequest.RefrashCompetitionRequest();
        if (TabIndex() == NUIWidgetPVP.Records)
            m_pUIPVP.ChangTab(NUIWidgetPVP.Records);
    }

    public int TabIndex() => m_pUIPVP.TabIndex();

    public void ShowCompetitionShop() => Lobby?.CallScript("OpenShopPanel", Shop);

    public void OpenCompetitionRankingList() => Lobby?.CallScript("OpenRankPanel", Rankings);

    public void OpenCompetitionRankAwards() => Lobby?.CallScript("OpenCompetitionRankAwardsPanel");

    protected internal override void AskAgain() => NRequest.RefrashCompetitionRequest();

    protected override void Start() => TreeRoot?.AddListener("_BackView", BackViewPanel);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        treeRoot?.RemoveListener("_BackView", BackViewPanel);
    }

    /// <summary>The last fight has brought the player further up than ever. Whoever has gone on already is told the next time.</summary>
    private void Celebrate()
    {
        if (Arena.MaxRankingDepth <= 0 || Lobby?.IsTopView(Node.Name) != true)
            return;

        var places = NIntent.With(("_maxRankingDepth", Arena.MaxRankingDepth));
        Arena.MaxRankingDepth = 0;
        Views.Over("UIRankingUp", places);
    }

    private void BackViewPanel(string key, object? data) => KeyBack();
}
