/*
 * Holds what one event asks, gives and takes, with ExecutionType as a number of EventExecutionType
 * that says what it does.
 */
namespace Client.Features;

/// <summary>What can happen on a cell.</summary>
[Keys("ID", "")]
public sealed partial class NDataRemainsEventInfo : NDataElement
{
    [Column("INFO")] public string Info { get; init; } = "";
    [Column("REQUIRE")] public List<NRewardItemData> Require { get; init; } = [];
    [Column("TYPE")] public int ExecutionType { get; init; }
    [Column("REWARD")] public List<NRewardItemData> Rewards { get; init; } = [];
    [Column("LOSE")] public List<NRewardItemData> Lose { get; init; } = [];
    [Column("TALK")] public string TalkStr { get; init; } = "";
    [Column("SHOP")] public List<NRewardItemData> StoreGoods { get; init; } = [];
    [Column("ADD_ENERGY")] public int AddEnergy { get; init; }
    [Column("EQUIP_ADD")] public int EquipmentAdd { get; init; }
    /// <summary>
    /// Can be null; NDataRemainsEventInfoList.GetNextEventIds turns that into an empty list and
    /// drops numbers of 0 or below.
    /// </summary>
    [Column("EVENT")] public int[]? NextEventId { get; init; }
    [Column("RESULT", Required = true)] public int Result { get; init; }

    /// <summary>How strong the foe may be.</summary>
    public FP EnemyLowFight => Fight.ElementAtOrDefault(0);
    /// <summary>
    /// The second number of FIGHT; a row with only one number gives 0 here instead of throwing.
    /// </summary>
    public FP EnemyHighFight => Fight.ElementAtOrDefault(1);

    [Column("FIGHT")] private FP[] Fight { get; init; } = [];
}
