/*
 * Describes one map by a table row, which NDataRemainsLevelList finds by ID or by AREA and
 * Chapter.
 */
namespace Client.Features;

/// <summary>A map of the ruins.</summary>
[Keys("ID", "NAME")]
public sealed partial class NDataRemainsLevel : NDataElement
{
    [Column] public int AREA { get; init; }
    [Column("CHAPTER")] public int Chapter { get; init; }
    [Column("SORT")] public int Sort { get; init; }
    [Column("LIMIT_POWER")] public int LimitPower { get; init; }
    [Column("REWARD_TIME")] public List<NRewardItemData> RewardTime { get; init; } = [];
    [Column("REWARD_FIRST")] public List<NRewardItemData> RewardFirst { get; init; } = [];
    [Column("REWARD_LAST")] public List<NRewardItemData> RewardJungling { get; init; } = [];

    public int LevelId => ID;
    public string Name => NManagerLanguage.TextByKeyAndValue(ElementName);
    /// <summary>
    /// The first number of MAP_SIZE, the width being the second: 8 and 12 mean 8 high and 12 wide.
    /// A missing number reads as 0.
    /// </summary>
    public int MapHeight => Size.ElementAtOrDefault(0);
    public int MapWidth => Size.ElementAtOrDefault(1);

    [Column("MAP_SIZE")] private int[] Size { get; init; } = [];
}
