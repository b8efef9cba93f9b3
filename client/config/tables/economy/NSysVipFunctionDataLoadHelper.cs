/*
 * Reads the VIP function table once and turns each row into two nested maps with the same counts,
 * one from type to level and one from level to type. Gaps in the table are only logged, while a
 * repeated pair stops the load.
 */
namespace Client.Config;

public static class NSysVipFunctionDataLoadHelper
{
    public static async Task<NSysVipFunctionData> LoadCSV()
    {
        var table = await NSimpleCSVLoader.LoadCSV(NConstValue.SysVipFunction);
        var typeToVipLevel = new Dictionary<int, Dictionary<int, int>>();
        var vipLevelToType = new Dictionary<int, Dictionary<int, int>>();

        for (var i = 0; i < table.Data.Count; i++)
        {
            var level = table.GetData(i, "VIP_LEVEL", -1);
            var type = table.GetData(i, "TYPE", -1);
            var count = table.GetData(i, "COUNT_1", -1);
            Add(typeToVipLevel, type, level, count);
            Add(vipLevelToType, level, type, count);
        }

        // The appended 0 keeps Max from throwing on a table without rows.
        var highest = vipLevelToType.Keys.Append(0).Max();
        // With a highest level of 5, a type with 4 rows is logged and still returned.
        foreach (var type in typeToVipLevel.Where(type => type.Value.Count < highest))
            Log.Error($"VipFunction table error, the vip type({type.Key}) don't have all vip level data row");

        return new NSysVipFunctionData(typeToVipLevel, vipLevelToType, highest);
    }

    /// <summary>
    /// Creates the inner map at the first use of a key. A repeated pair already fails in the call
    /// that passes type before level, so the message names them in that order.
    /// </summary>
    private static void Add(Dictionary<int, Dictionary<int, int>> map, int first, int second, int count)
    {
        if (!map.TryGetValue(first, out var counts))
            map[first] = counts = [];
        if (!counts.TryAdd(second, count))
            throw new InvalidDataException($"{NConstValue.SysVipFunction}: two rows for the type and level {first} and {second}");
    }
}
