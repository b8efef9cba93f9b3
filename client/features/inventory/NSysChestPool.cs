/*
 * Holds the rows of chest offers and finds those that share a pool number.
 */
namespace Client.Features;

/// <summary>One thing that a chest offers.</summary>
public sealed partial class NSysChestPool : NDataElement
{
    /// <summary>The pool, which a chest names.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("REWARDS")] public List<NRewardItemData> RewardsList { get; init; } = [];
}

public sealed class NSysChestPoolList : NData<NSysChestPool>
{
    public List<NSysChestPool>? GetChestPoolItemsByType(int type)
    {
        // An empty match counts as not found, so a caller gets at least one row or null.
        if (ElementList.FindAll(row => row.Type == type) is { Count: > 0 } pool)
            return pool;

        Log.Warning($"GetChestPoolItemsByType == null, type : {type}");
        return null;
    }
}
