namespace Client.Features;

/// <summary>All goals of the operation activities. The client counts along, so that buttons follow at once.</summary>
public sealed class NDataBehaviorPackage : NDataPackage
{
    private readonly Dictionary<int, ActivityItemInfo> data = [];

    /// <summary>The kind of each goal, which stays if it comes again with another.</summary>
    private readonly Dictionary<int, int> _kinds = [];

    public ActivityItemInfo? GetActivityItemInfoByItemId(int itemId)
    {
        if (!data.TryGetValue(itemId, out var item))
            Log.Warning($"ActivityItemId {itemId} is inexistent");
        return item;
    }

    public void AddOrUpdateActivityInfo(ActivityItemInfo item)
    {
        _kinds.TryAdd(item.Id, item.ActivityType);
        data[item.Id] = item;
    }

    public void DeleteActivityInfo(int itemId)
    {
        _kinds.Remove(itemId);
        if (!data.Remove(itemId))
            Log.Warning($"Delecte inexistent activityItem, Id = {itemId}");
    }

    /// <summary>Advances the goals of a kind by what the intent says: "count", and "goldId" for what it was done with.</summary>
    public void UpdateBehavior(int activityType, NIntent param)
    {
        foreach (var item in data.Values)
        {
            if (_kinds[item.Id] == activityType)
                item.AddBehaviorCountEx(param);
        }
    }
}
