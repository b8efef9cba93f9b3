/*
 * Holds one row for each extra property and level, and finds rows by that pair. Habit reads the
 * gains through PropertyMap, which is built on first use and then kept, so the row has to be
 * filled before. The list's getters share one search and give 0 where no row matches.
 */
namespace Client.Features;

/// <summary>A level of an extra property: what it costs and what it adds.</summary>
public sealed partial class NSysExtraPropertyConfig : NDataElement
{
    [Column("EXTRA_PROPERTY_ID")] public int ExtraProId { get; init; }
    [Column("CONSUME_GOLD")] public int ConsumeGolds { get; init; }
    [Column("CONSUME_STONE")] public int ConsumeStone { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    /// <summary>
    /// PropertyMap lists the gains in this order, and Habit counts along it to find their names.
    /// One put in the middle would shift the names of those after it.
    /// </summary>
    [Column("STR")] public FP Str { get; init; }
    [Column("DEX")] public FP Dex { get; init; }
    [Column("INTEL")] public FP Intel { get; init; }
    [Column("BLOOD")] public FP Blood { get; init; }
    [Column("PHYSICAL_ATTACK")] public FP Physical_attack { get; init; }
    [Column("MAGIC_ATTACK")] public FP Magic_attack { get; init; }
    [Column("PHYSICAL_DEFENCE")] public FP Physical_defence { get; init; }
    [Column("MAGIC_DEFENCE")] public FP Magic_defence { get; init; }
    [Column("PHYSICAL_CRITICAL")] public FP Physical_critical { get; init; }
    [Column("MAGIC_CRITICAL")] public FP Magic_critical { get; init; }

    /// <summary>What it adds, by column.</summary>
    public IReadOnlyDictionary<string, FP> PropertyMap => field ??= new Dictionary<string, FP>
    {
        ["STR"] = Str,
        ["DEX"] = Dex,
        ["INTEL"] = Intel,
        ["BLOOD"] = Blood,
        ["PHYSICAL_ATTACK"] = Physical_attack,
        ["MAGIC_ATTACK"] = Magic_attack,
        ["PHYSICAL_DEFENCE"] = Physical_defence,
        ["MAGIC_DEFENCE"] = Magic_defence,
        ["PHYSICAL_CRITICAL"] = Physical_critical,
        ["MAGIC_CRITICAL"] = Magic_critical,
    };
}

public sealed class NSysExtraPropertyConfigList : NData<NSysExtraPropertyConfig>
{
    /// <summary>
    /// Goes through the rows and returns the first match. A rank past the last one gives null,
    /// which Habit takes as the end.
    /// </summary>
    public NSysExtraPropertyConfig? SysExtraPropertyConfigInfoByIdAndRank(int id, int rank) => ElementList.Find(level => level.ExtraProId == id && level.Rank == rank);

    /// <summary>
    /// The key is a column's name, such as BLOOD. An unknown key gives 0, just as a missing row
    /// does.
    /// </summary>
    public int GetPropertyValueByKey(int id, int rank, string key) =>
        SysExtraPropertyConfigInfoByIdAndRank(id, rank)?.PropertyMap.TryGetValue(key, out var value) == true ? value.AsInt() : 0;

    /// <summary>
    /// The price stands in the row of the level that it leads to: to go from 4 to 5, ask for rank
    /// 5.
    /// </summary>
    public int GetConsumeGoldsByIdAnkRank(int id, int rank) => SysExtraPropertyConfigInfoByIdAndRank(id, rank)?.ConsumeGolds ?? 0;

    public int GetConsumeStoneByIdAnkRank(int id, int rank) => SysExtraPropertyConfigInfoByIdAndRank(id, rank)?.ConsumeStone ?? 0;
}
