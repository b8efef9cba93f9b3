/*
 * Finds a purchase in two steps, first by currency and then by its number that day; a miss at
 * either step is logged and gives null.
 */
namespace Client.Features;

/// <summary>What the wishing well takes for each currency.</summary>
public sealed class NSysWishingWellList
{
    public Dictionary<int, CurrencyExchangeInfo> Data { get; } = [];

    public CurrencyExchangeInfo? GetCurrencyExchangeInfo(int currencyType)
    {
        if (!Data.TryGetValue(currencyType, out var info))
            Log.Error($"Wishing well does't have currency type:{currencyType}");
        return info;
    }

    public CurrencyOnceExchangeInfo? GetCurrencyOnceExchangeInfo(int currencyType, int buyCount) =>
        GetCurrencyExchangeInfo(currencyType)?.GetOnceExchangeInfo(buyCount);

    /// <summary>
    /// -1 means that there is no such purchase, so check for it before using the result as a price.
    /// </summary>
    public int GetCostDiamondCount(int currencyType, int buyCount) => GetCurrencyOnceExchangeInfo(currencyType, buyCount)?.CostDiamon ?? -1;
}
