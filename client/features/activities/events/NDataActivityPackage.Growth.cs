namespace Client.Features;

/// <summary>Rewards for days of play, and funds that pay with the player's level.</summary>
public sealed partial class NDataActivityPackage
{
    private readonly HashSet<int> m_completedGrowthPlanMap = [];
    private readonly GrowingFund _fund = new();
    private readonly GrowingFund _heroFund = new();

    public int TotalLoginDays { get; set; }

    public void InitGrowthPlan(GrowthPlanData plan)
    {
        m_completedGrowthPlanMap.Clear();
        m_completedGrowthPlanMap.UnionWith(plan.CompletedIds);
        TotalLoginDays = plan.TotalLoginDays;
    }

    public void AddGrowthPlanCompleted(int id) => m_completedGrowthPlanMap.Add(id);

    public bool IsGrowthPlanGeted(int id) => m_completedGrowthPlanMap.Contains(id);

    public bool IsGrowthPlanCompleted(int id) => NGlobal.SysGrowthPlanList[id] is { } plan && TotalLoginDays >= plan.Target;

    /// <summary>The place of the first reward that waits; -1 for none.</summary>
    public int GetCanGetGrowthPlanIndex() =>
        NGlobal.SysGrowthPlanList.GetAllPlans().FindIndex(plan => IsGrowthPlanCompleted(plan.ID) && !IsGrowthPlanGeted(plan.ID));

    public bool CanGetGrowthPlan() => GetCanGetGrowthPlanIndex() >= 0;

    public void InitGrowingFunds(IEnumerable<GrowthFoundationData> funds)
    {
        _fund.Entries.Clear();
        _heroFund.Entries.Clear();
        foreach (var fund in funds)
        {
            if (fund.Type == 1)
                _fund.Take(fund);
            else if (fund.Type == 2)
                _heroFund.Take(fund);
            else
                Log.Error($"type = {fund.Type}, error!");
        }
    }

    /// <summary>Not everything was taken yet, or can still be bought.</summary>
    public bool GetFoundsBtnShow() => _fund.IsOpen || _heroFund.IsOpen;

    public bool GetFoundsBtnPoint() => _fund.HasReward;

    public bool GetFoundsBtnByHeroPoint() => _heroFund.HasReward;

    public bool GetFoundsBtnPointByLobby() => GetFoundsBtnPoint() || GetFoundsBtnByHeroPoint();
}
