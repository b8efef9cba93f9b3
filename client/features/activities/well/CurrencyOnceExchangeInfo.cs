namespace Client.Features;

/// <summary>One purchase: its number, its price and the VIP level that allows it, or -1.</summary>
public sealed record CurrencyOnceExchangeInfo(int Count, int CostDiamon, int VipLimit);
