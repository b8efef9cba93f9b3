namespace Client.Features;

/// <summary>The arena's tabs: rules, record and fights.</summary>
public sealed class NUIWidgetPVP : NUIWidgetToggle
{
    public const int Records = 1;
    private const int Fights = 2;

    private bool _hasRecords;

    /// <summary>One for each tab.</summary>
    [Authored] public Node[] m_conentObjs { get; set; } = [];

    /// <summary>The record is asked for anew when the player next looks at it, and after each attack.</summary>
    public void SetData()
    {
        _hasRecords = false;
        ChangTab(Fights);
    }

    public int TabIndex() => Math.Max(0, Array.FindIndex(m_conentObjs, static content => content.ActiveSelf));

    public override void TabChanged(int iCurrentTab)
    {
        base.TabChanged(iCurrentTab);
        NForestRoot.Broadcast("_competitionRewardBtnPoint", NGlobal.MGame.CompetionPackage.GetAwardBtnPoint());
        m_conentObjs.ShowOnly(iCurrentTab);
        if (iCurrentTab == Records)
            ShowRecords();
        else if (iCurrentTab == Fights)
            NForestRoot.Broadcast("_compititionContent1", NGlobal.MGame.CompetionPackage.CurCompetionCount);
    }

    private void ShowRecords()
    {
        if (_hasRecords && !NGlobal.MGame.sync_isNewCompetition)
            NForestRoot.Broadcast("_compititionContent2");
        else
            // The defence is shown with its health, for which its heroes' records must be complete.
            NRequest.RequestPlayerActorListOwnedCardAfter(static () => NRequest.OpenCompetitionHistoryListRequest(null));
        _hasRecords = true;
        NGlobal.MGame.sync_isNewCompetition = false;
    }
}
