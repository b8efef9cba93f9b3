namespace Client.Features;

/// <summary>A floor of the demon tower; its id is the floor.</summary>
public sealed partial class NSysDemonTower : NDataElement
{
    [Column("SORT")] public int SortLine { get; init; }
    [Column("LEVEL_ID")] public int LevelId { get; init; }

    /// <summary>Floors of type 1 have no award.</summary>
    [Column("TYPE")] public int Type { get; init; } = 2;
    [Column("VIP_LEVEL", Split = "|")] public int[] VipList { get; init; } = [];

    public List<NRewardItemData> AwardList { get; private set; } = [];

    /// <summary>One list for each VIP level.</summary>
    public List<List<NRewardItemData>> VipAwardList { get; private set; } = [];

    public override void LoadData(NCSVElement element)
    {
        if (Type != 1)
            AwardList = element.Read("AWARD", [], CellFormats.ReadList);
        VipAwardList = [.. element.Value("VIP_AWARD").Split('|').Select(awards => ParseAward(awards, isVip: true))];
    }
}

public sealed class NSysDemonTowerList : NData<NSysDemonTower>
{
    public List<NSysDemonTower> GetElementList() => [.. ElementList];

    public int GetTypeByLayer(int layer) => this[layer]?.Type ?? 2;

    /// <summary>The level that is fought on a floor; 0 above the highest.</summary>
    public int GetLevelIdByLayer(int layer) => this[layer]?.LevelId ?? 0;

    public List<NRewardItemData>? GetDemonTowerAwards(int layer) => this[layer]?.AwardList;

    /// <summary>What the highest VIP level that the player has reached adds on a floor.</summary>
    public List<NRewardItemData>? GetDemonTowerVipAwards(int layer, int vipLevel) =>
        this[layer] is { } floor && Array.FindLastIndex(floor.VipList, level => level <= vipLevel) is >= 0 and var place ? floor.VipAwardList[place] : null;
}
