/*
 * Answers from two views of the same counts, one by type and then level, the other by level and
 * then type. The direct lookups log an error for what the table lacks, while the searches walk up
 * the levels of one type and give -1 when none fits.
 */
namespace Client.Features;

/// <summary>How often each VIP level may use each VIP function.</summary>
public sealed class NSysVipFunctionData(MultiKeyDictionary<int, int, int> typeToVipLevel, MultiKeyDictionary<int, int, int> vipLevelToType, int maxVipLevel)
{
    public int MaxVipLevel { get; set; } = maxVipLevel;

    public bool IsOpenOneTypeWhenVipLevel(int type, int vipLevel) => GetOneTypeCountWhenVipLevel(type, vipLevel) > 0;

    public int GetOneTypeCountWhenVipLevel(int type, int vipLevel)
    {
        if (GetOneTypeCountWhenAllVipLevel(type) is not { } levels)
            return 0;

        // A missing level is logged and counts as 0, so the function reads as closed there.
        if (!levels.TryGetValue(vipLevel, out var count))
            Log.Error($"Don't hava vip level = {vipLevel}");
        return count;
    }

    public Dictionary<int, int>? GetAllTypeCountWhenVipLevel(int vipLevel)
    {
        if (!vipLevelToType.TryGetValue(vipLevel, out var types))
            Log.Error($"Don't hava vip level = {vipLevel}");
        return types;
    }

    public Dictionary<int, int>? GetOneTypeCountWhenAllVipLevel(int type)
    {
        if (!typeToVipLevel.TryGetValue(type, out var levels))
            Log.Error($"Don't hava vip function type = {type}");
        return levels;
    }

    /// <summary>
    /// Open means at least one use, the same rule as in IsOpenOneTypeWhenVipLevel.
    /// </summary>
    public int GetOpenVipLevelForOneType(int type) => GetOpenVipLvelForOneTypeAndCount(type, 1);

    /// <summary>The lowest VIP level that allows so many, or -1.</summary>
    public int GetOpenVipLvelForOneTypeAndCount(int type, int needCount)
    {
        if (GetOneTypeCountWhenAllVipLevel(type) is not { } levels)
            return -1;

        for (var level = 0; level <= MaxVipLevel; level++)
        {
            // Levels without a row are passed over without an error. With counts of 0, 2 and 5 for
            // levels 0 to 2, a need of 3 gives level 2.
            if (levels.TryGetValue(level, out var count) && count >= needCount)
                return level;
        }

        return -1;
    }

    /// <summary>The lowest VIP level that allows more than that, or -1.</summary>
    public int GetMoreCountNeedVipLevel(int type, int currentCount) => GetOpenVipLvelForOneTypeAndCount(type, currentCount + 1);
}
