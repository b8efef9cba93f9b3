namespace Client.Features;

/// <summary>Rewards for days of play.</summary>
public sealed partial class NDataActivityPackage
{
    private readonly HashSet<int> m_completedGrowthPlanMap = [];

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

    public bool IsGrowthPlanOver() => NGlobal.SysGrowthPlanList.GetAllPlans().TrueForAll(plan => IsGrowthPlanGeted(plan.ID));

    /// <summary>The place of the first reward that waits; -1 for none.</summary>
    public int GetCanGetGrowthPlanIndex() =>
        NGlobal.SysGrowthPlanList.GetAllPlans().FindIndex(plan => IsGrowthPlanCompleted(plan.ID) && !IsGrowthPlanGeted(plan.ID));

    public bool CanGetGrowthPlan() => GetCanGetGrowthPlanIndex() >= 0;

    /// <summary>The place of the reward that comes next; 0 also when all days are reached.</summary>
    public int GetCurTargetIndex() => Math.Max(0, NGlobal.SysGrowthPlanList.GetAllPlans().FindIndex(plan => plan.Target > TotalLoginDays));

    /// <summary>What a reward has for the player's VIP level, if anything.</summary>
    public NRewardItemData? GetGrowthPlanVipData(int id)
    {
        var plan = NGlobal.SysGrowthPlanList[id];
        if (plan is null)
            Log.Warning($"Get plan ({id}) == null");
        return plan?.Awards.Find(static award =>
            award.AwardType == (int)CommonAwardType.ITEM && NGlobal.SysItemInfoList[award.AwardId]?.ConsumeType == (int)EConsumeType.ECT_VIP_EXP_ITEM);
    }

    public int GetGrowthPlanVipItemCount(int id) => GetGrowthPlanVipData(id)?.AwardCount ?? 0;

    public int GetGrowthPlanVipItemId(int id) => GetGrowthPlanVipData(id)?.AwardId ?? 0;

    public bool IsGrowthPlanContainsVipItem(int id) => GetGrowthPlanVipItemId(id) != 0;

    /// <summary>Takes a reward. The callback learns whether that could be asked for.</summary>
    public void RequestGetGrowthPlan(int id, Callback<bool> callback)
    {
        if (!IsGrowthPlanCompleted(id) || IsGrowthPlanGeted(id))
        {
            callback(false);
            return;
        }

        NRequest.GetGrowthPlan(id, reply =>
        {
            NRequest.Take(reply.CommonRes);
            AddGrowthPlanCompleted(id);
            callback(true);
        });
    }
}
