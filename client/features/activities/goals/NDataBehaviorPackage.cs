namespace Client.Features;

/// <summary>All goals of the operation activities. The client counts along, so that buttons follow at once.</summary>
public sealed class NDataBehaviorPackage : NDataPackage
{
    private readonly Dictionary<int, ActivityItemInfo> data = [];

    public ActivityItemInfo? GetActivityItemInfoByItemId(int itemId)
    {
        if (!data.TryGetValue(itemId, out var item))
            Log.Warning($"ActivityItemId {itemId} is inexistent");
        return item;
    }

    public void AddOrUpdateActivityInfo(ActivityItemInfo item) => data[item.Id] = item;

    public void DeleteActivityInfo(int itemId)
    {
        if (!data.Remove(itemId))
            Log.Warning($"Delecte inexistent activityItem, Id = {itemId}");
    }

    /// <summary>Advances the goals of a kind by what the intent says: "count", and "goldId" for what it was done with.</summary>
    public void UpdateBehavior(int activityType, NIntent param)
    {
        foreach (var item in data.Values)
        {
            if (item.ActivityType == activityType)
                item.AddBehaviorCountEx(param);
        }
    }
}
