namespace Client.Features;

/// <summary>The purchases of one currency on a day, by their number.</summary>
public sealed class CurrencyExchangeInfo
{
    public Dictionary<int, CurrencyOnceExchangeInfo> Data { get; } = [];

    public CurrencyOnceExchangeInfo? GetOnceExchangeInfo(int buyCount)
    {
        if (!Data.TryGetValue(buyCount, out var info))
            Log.Error($"Can't buy {buyCount}times");
        return info;
    }
}
