namespace Client.Features;

/// <summary>Packs that pay every day for a month.</summary>
public sealed partial class NDataProductPackage
{
    private readonly Dictionary<string, bool> m_monthPakcetFirstOpen = [];
    private readonly Dictionary<string, int> m_monthPacketRemainDay = [];

    public void SetMonthPacketReminDay(string productId, int days) => m_monthPacketRemainDay[productId] = days;

    public int GetMonthPacketRemainDay(string productId) => m_monthPacketRemainDay.GetValueOrDefault(productId);

    /// <param name="isFirst">False once the player has looked at the offer.</param>
    public void SetMonthPacketIsFirstOpen(string productId, bool isFirst)
    {
        m_monthPakcetFirstOpen[productId] = isFirst;
        NForestRoot.Broadcast("_eventPoint");
    }

    public bool GetMonthPacketIsFirstOpen(string productId) => m_monthPakcetFirstOpen.GetValueOrDefault(productId, true);

    /// <summary>What such a pack pays each day.</summary>
    public static int GetMonthPacketGainRewardCount(string productId) => NGlobal.ProductList.ProductInfoByProductId(productId)?.GainRewardCount ?? 0;

    public static List<NRewardItemData>? GetMonthPacketRewardDatas(SyncMonthPacketResponse response) =>
        response.EachDayReward.Count > 0 ? [.. response.EachDayReward.Select(NRewardItemData.Of)] : null;
}
