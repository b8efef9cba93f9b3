namespace Client.Battle;

/// <summary>A floor of the demon tower; its id is the floor.</summary>
public sealed class NSysDemonTower : NDataElement
{
    [Column("SORT")] public int SortLine { get; init; }
    [Column("LEVEL_ID")] public int LevelId { get; init; }

    /// <summary>Floors of type 1 have no award.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("VIP_LEVEL", Split = "|")] public int[] VipList { get; init; } = [];

    public List<NRewardItemData> AwardList { get; private set; } = [];

    /// <summary>One list for each VIP level.</summary>
    public List<List<NRewardItemData>> VipAwardList { get; private set; } = [];

    public override void LoadData(NCSVElement element)
    {
        base.LoadData(element);
        if (Type != 1)
            AwardList = element.Read<List<NRewardItemData>>("AWARD", []);
        VipAwardList = [.. element.Value("VIP_AWARD").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(awards => ParseAward(awards, isVip: true))];
    }
}

public sealed class NSysDemonTowerList : NData<NSysDemonTower>;
