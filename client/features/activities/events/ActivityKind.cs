namespace Client.Features;

/// <summary>The kinds of events in the activity window, as its scripts number them.</summary>
internal enum ActivityKind
{
    PlayerEvent = 1,
    DayPurchase = 2,
    DayDiscount = 3,
    TimeDiscount = 4,
    ItemExchange = 5,
    Advert = 6,
    OperActivity = 7,
    WeekPurchase = 8,
    MonthPacket = 10,
    FacebookShare = 11,
    Chat = 12,
    LuckyCat = 13,
    DiamondConsume = 14,
    MedalExchange = 15,
    DoubleEvent = 16,
    DiscountExchange = 17,
}
