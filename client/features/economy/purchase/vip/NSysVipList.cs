/*
 * Looks up VIP levels; an unknown one gives a null row and an empty award list.
 */
namespace Client.Features;

public sealed class NSysVipList : NData<NSysVip>
{
    public NSysVip? Vip(int vipLevel) => ElementList.FindLast(row => row.VipLevel == vipLevel);

    public List<SVipAward> GetVipAwards(int vipLevel) => [.. Vip(vipLevel)?.CanShowVipAward ?? []];
}
