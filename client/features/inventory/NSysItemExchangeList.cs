namespace Client.Features;

public sealed class NSysItemExchangeList : NData<NSysItemExchange>
{
    /// <summary>The offers of a kind in their order, or null.</summary>
    public List<NSysItemExchange>? GetConfigsByType(int type)
    {
        if (ElementList.Where(offer => offer.Type == type).OrderBy(static offer => offer.SortLine).ToList() is { Count: > 0 } offers)
            return offers;

        Log.Warning($"GetConfigByType == null, type : {type}");
        return null;
    }

    /// <summary>What the offers of a kind are paid with: an item or 0, and what kind of money it is.</summary>
    public int GetExchangeItemIdByType(int type) => Price(type)?.AwardId ?? 0;

    public int GetExchangeItemTypeByType(int type) => Price(type)?.AwardType ?? 0;

    /// <summary>The offer that gives an item.</summary>
    public NSysItemExchange? GetExchangeItemByItemId(int itemId, int type) =>
        GetConfigsByType(type)?.Find(offer => offer.ItemGetArrayList.FirstOrDefault()?.AwardId == itemId);

    /// <summary>The same as a list of one or none.</summary>
    public List<NSysItemExchange> GetExchangeItemByItemIdForLua(int itemId, int type) =>
        GetExchangeItemByItemId(itemId, type) is { } offer ? [offer] : [];

    public bool GetIsLimitTime(int itemId, int type) => GetExchangeItemByItemId(itemId, type)?.Sign == 1;

    private NRewardItemData? Price(int type) => GetConfigsByType(type)?[0].ItemCostArrayList.FirstOrDefault();
}
