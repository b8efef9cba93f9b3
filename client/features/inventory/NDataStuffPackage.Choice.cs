namespace Client.Features;

/// <summary>What the player is picking in the bag, to spend all of it at once. Scripts count, the requests read.</summary>
public sealed partial class NDataStuffPackage
{
    private readonly OrderedDictionary<int, int> m_itemIdToSaveCount = [];
    private readonly OrderedDictionary<int, int> m_itemIdToSaveCount2 = [];

    public int GetCountByItemId(int itemId) => m_itemIdToSaveCount.GetValueOrDefault(itemId);

    public int GetCountByItemId2(int itemId) => m_itemIdToSaveCount2.GetValueOrDefault(itemId);

    /// <summary>One more of an item, or one less.</summary>
    public void AddByItemId(int itemId, bool add) => Add(m_itemIdToSaveCount, itemId, add);

    public void AddByItemId2(int itemId, bool add) => Add(m_itemIdToSaveCount2, itemId, add);

    public void ClearSaveCount() => m_itemIdToSaveCount.Clear();

    public void ClearSaveCount2() => m_itemIdToSaveCount2.Clear();

    /// <summary>The choice as requests send it.</summary>
    public List<CommonItem> GetComonItem() =>
        [.. m_itemIdToSaveCount.Select(chosen => CommonItem.Of(chosen.Key, chosen.Value))];

    /// <summary>What the choice brings when it is broken down.</summary>
    public NIntent GetBreakDownInfo() => NIntent.With(
        ("coinNumber", NGlobal.MGame.playerInfo.TreasureGold),
        ("selectNumber", m_itemIdToSaveCount.Values.Sum()),
        ("breakDownCoinNumber", m_itemIdToSaveCount.Sum(static chosen => chosen.Value * Coins(chosen.Key))));

    /// <summary>What a trader on the way gives for the first choice, and asks for the second.</summary>
    public int GetCurBuyItemSellTot() => m_itemIdToSaveCount.Sum(static chosen => chosen.Value * (NGlobal.SysItemInfoList[chosen.Key]?.NPC_Buy ?? 0));

    public int GetCurBuyItemPriceTot() => m_itemIdToSaveCount2.Sum(static chosen => chosen.Value * (NGlobal.SysItemInfoList[chosen.Key]?.NPC_Price ?? 0));

    private static void Add(OrderedDictionary<int, int> choice, int itemId, bool add) => choice[itemId] = choice.GetValueOrDefault(itemId) + (add ? 1 : -1);

    private static int Coins(int itemId) =>
        NGlobal.SysTreasureItemBreakDownList.GetTreasureItemBreakDownByItemId(itemId)?.BreakDownItems.TrimEnd(';').Split(',') is [_, _, var coins]
        && int.TryParse(coins, out int count) ? count : 0;
}
