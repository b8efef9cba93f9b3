/*
 * Holds the awards of the VIP levels and finds them by rank.
 */
namespace Client.Features;

/// <summary>What a VIP level is given.</summary>
public sealed partial class NSysVipAward : NDataElement
{
    [Column("VIP_RANK")] public int VipRank { get; init; }
    [Column("COMMENTS")] public int Comments { get; init; }
    [Column("AWARDS")] public List<NRewardItemData> Awards { get; init; } = [];
}

public sealed class NSysVipAwardList : NData<NSysVipAward>
{
    /// <summary>
    /// The last row wins if a rank stands there twice; a missing rank gives null.
    /// </summary>
    public NSysVipAward? Vip(int vipLevel) => ElementList.FindLast(row => row.VipRank == vipLevel);

    public List<NRewardItemData>? GetVipAwards(int vipLevel) => Vip(vipLevel)?.Awards;
}
