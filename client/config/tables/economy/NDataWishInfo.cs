namespace Client.Config;

/// <summary>Something to wish for.</summary>
public sealed partial class NDataWishInfo : NDataElement
{
    /// <summary>The group it belongs to.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("ITEM")] public string ItemData { get; init; } = "";
    [Column("AWARD")] public string Award { get; init; } = "";
}

public sealed class NDataWishInfoList : NData<NDataWishInfo>
{
    /// <summary>The first wish of each group.</summary>
    public List<NDataWishInfo> GetDataWishList() => [.. ElementList.DistinctBy(row => row.Type)];

    public NDataWishInfo GetOne(int index) => ElementList[index];
}
