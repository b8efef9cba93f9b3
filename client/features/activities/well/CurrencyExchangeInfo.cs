namespace Client.Features;

/// <summary>The purchases of one currency on a day, by their number.</summary>
public sealed class CurrencyExchangeInfo
{
    public Dictionary<int, CurrencyOnceExchangeInfo> Data { get; } = [];

    /// <summary>Null after the day's last purchase. Panels ask for the next one to see whether there is any.</summary>
    public CurrencyOnceExchangeInfo? GetOnceExchangeInfo(int buyCount)
    {
        if (!Data.TryGetValue(buyCount, out var info))
            Log.Info($"Can't buy {buyCount}times");
        return info;
    }
}
