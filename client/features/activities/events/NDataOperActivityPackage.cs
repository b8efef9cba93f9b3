/*
 * Turns each server reply into a fresh set of activities kept by id, and hands their goals to
 * BehaviorPackage, which holds the goal records, while an activity keeps only the goal ids. The
 * full list also goes to ActivityPackage, whose double-reward check feeds the closing broadcast.
 * TakeGoals is shared with the month's activity.
 */
namespace Client.Features;

/// <summary>The activities that the server sets up by itself.</summary>
public sealed class NDataOperActivityPackage : NDataPackage
{
    private readonly Dictionary<int, OperActivity> allOperActivityInfo = [];
    private HashSet<int> activityItemIds = [];

    public void SyncOperActivityInfo(SyncOperActivityResponse response)
    {
        // Keeps the old set at hand; the field gets a new set below, so this one stays unchanged
        // for the comparison.
        var before = activityItemIds;
        allOperActivityInfo.Clear();
        foreach (var sent in response.Items)
        {
            var activity = allOperActivityInfo[sent.Id] = Read(sent);
            TakeGoals(sent.Items, activity);
        }

        NGlobal.MGame.ActivityPackage.SetOperActivity([.. allOperActivityInfo.Values]);
        activityItemIds = [.. allOperActivityInfo.Values.SelectMany(static activity => activity.activityItemIds)];
        // Goals that were sent again have just been updated, so only ids missing from the reply
        // go: with 1, 2, 3 before and 2, 3, 4 now, just 1 is deleted.
        foreach (int id in before.Except(activityItemIds))
            NGlobal.MGame.BehaviorPackage.DeleteActivityInfo(id);
        // Must follow SetOperActivity, since RefInActivity reads the list stored there.
        NForestRoot.Broadcast("_ActivityFlag", NGlobal.MGame.ActivityPackage.RefInActivity());
    }

    public List<int> GetAllOperActivityIds() => [.. allOperActivityInfo.Keys];

    /// <summary>
    /// Gives null and logs a warning for an unknown id, so callers must check.
    /// </summary>
    public OperActivity? GetOneOperActivityInfoById(int id)
    {
        if (!allOperActivityInfo.TryGetValue(id, out var activity))
            Log.Warning($"Can't return OperActivityInfo, the id {id} is inexistent");
        return activity;
    }

    /// <summary>For scripts that count goals themselves. Nothing here depends on them.</summary>
    public void OnActivityItemChanged(List<int> changedIds) { }

    internal static void TakeGoals(IEnumerable<Protocol.OperActivity> sent, OperActivity activity)
    {
        foreach (var goal in sent)
        {
            activity.activityItemIds.Add(goal.Id);
            NGlobal.MGame.BehaviorPackage.AddOrUpdateActivityInfo(ReadGoal(goal, activity));
        }
    }

    private static OperActivity Read(SyncOperActivity sent) => new()
    {
        Id = sent.Id,
        Caption = sent.Caption,
        Title = sent.Title,
        Content = sent.Content,
        CaptionResource = sent.CaptionResource,
        BackgroundResource = sent.BackgroundResource,
        StartTime = sent.StartTime,
        EndTime = sent.EndTime,
        Type = sent.Type,
        Oper = sent.Oper,
        SortedLine = sent.SortedLine,
        ProductType = sent.ProductType,
        SuperValuePercent = sent.SuperValuePercent,
        ItemIds = sent.ItemIds,
    };

    /// <summary>
    /// The period and Type come from the activity, while the goal's own type goes into
    /// ActivityType.
    /// </summary>
    private static ActivityItemInfo ReadGoal(Protocol.OperActivity goal, OperActivity activity) => new()
    {
        Id = goal.Id,
        ActivityType = (int)goal.Type,
        TargetCount = goal.Target,
        CurrentCount = goal.UserTarget,
        GoldId = goal.GoldId,
        IsGotReward = goal.IsGetAward,
        TabId = goal.TabId,
        StartTime = activity.StartTime,
        EndTime = activity.EndTime,
        Type = activity.Type,
        Rewards = [.. goal.AwardItems.Select(NRewardItemData.Of)],
    };
}
