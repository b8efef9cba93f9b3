/*
 * Reads the table of VIP functions and sorts each row by type and by level, to build
 * NSysVipFunctionData from both. A repeated pair ends the load, whereas gaps are only logged.
 */
namespace Client.Features;

public static class NSysVipFunctionDataLoadHelper
{
    public static Task<NSysVipFunctionData> LoadCSV() => NSimpleCSVLoader.LoadCSV(NConstValue.SysVipFunction, Sort);

    private static NSysVipFunctionData Sort(NSimpleCSVData table)
    {
        var typeToVipLevel = new MultiKeyDictionary<int, int, int>();
        var vipLevelToType = new MultiKeyDictionary<int, int, int>();
        int highest = 0;

        for (var i = 0; i < table.Data.Count; i++)
        {
            var level = table.GetData(i, "VIP_LEVEL", -1);
            var type = table.GetData(i, "TYPE", -1);
            var count = table.GetData(i, "COUNT_1", -1);
            // Both views get the same count here, so they can't disagree.
            if (!typeToVipLevel[type].TryAdd(level, count) || !vipLevelToType[level].TryAdd(type, count))
                throw new FormatException($"type {type} has VIP level {level} twice");
            highest = Math.Max(highest, level);
        }

        foreach (var (type, counts) in typeToVipLevel)
        {
            // Rows are counted, not checked level by level: with 15 as the highest, 14 rows are
            // logged and 15 are not.
            if (counts.Count < highest)
                Log.Error($"VipFunction table error, the vip type({type}) don't have all vip level data row");
        }

        return new NSysVipFunctionData(typeToVipLevel, vipLevelToType, highest);
    }
}
