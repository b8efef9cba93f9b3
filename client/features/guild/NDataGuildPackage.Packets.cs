namespace Client.Features;

/// <summary>The red packets of the guild.</summary>
public sealed partial class NDataGuildPackage
{
    public List<RedPacketInfo> CanGetRedBagAwardList { get; set; } = [];

    /// <summary>Who took how much, by the number of the packet.</summary>
    public Dictionary<int, List<RedPackageOneGainLog>> GetRedBagAwardMembers { get; } = [];

    /// <summary>What the last opened packet gave.</summary>
    public List<NRewardItemData> GainRedBagAwardList { get; set; } = [];

    /// <summary>All that packets of this guild have given the player.</summary>
    public int GainMaxRedBagCount { get; set; }
    public List<RedPackageMemberInfo> GainRedBagRankingList { get; set; } = [];

    public List<RedPackageOneGainLog> GetGainRedBagAwardsInfoById(int id) => GetRedBagAwardMembers.GetValueOrDefault(id) ?? [];

    public bool IsMyselfGetAward(int id) => GetGainRedBagAwardsInfoById(id).Exists(IsMine);

    public bool IsBestLuckMember(int id, int userId) => GetGainRedBagAwardsInfoById(id).MaxBy(taker => taker.GainDiamondCount)?.UserId == userId;

    /// <summary>There is a packet that the player can still open. One that nobody has touched always can be.</summary>
    public bool IsCanGetRedPacket() => CanGetRedBagAwardList.Exists(packet =>
        packet.GainLog?.OneLog is not { Count: > 0 } takers || (packet.UsedCount < packet.TotalPacketCount && !takers.Any(IsMine)));

    public void ForgetPackets()
    {
        CanGetRedBagAwardList.Clear();
        GetRedBagAwardMembers.Clear();
    }

    private static bool IsMine(RedPackageOneGainLog taker) => taker.UserId == NGlobal.MGame.UserID;
}
