namespace Server;

/// <summary>What an event asks for and how the client is told of it.</summary>
internal enum EventKind
{
    Goals,
    DayPurchase,
    DayDiscount,
    TimeDiscount,
    ItemExchange,
    MedalExchange,
    DiscountExchange,
    WeekPurchase,

    /// <summary>A hero for those who buy as many diamonds as he costs; they keep them.</summary>
    HeroPurchase,
    DiamondsSpent,
    LuckyCat,
    Double,
    HeroDraw,

    /// <summary>A gift for those who tell friends of the game.</summary>
    Share,

    /// <summary>The goals of the month, in pages, with a panel of their own.</summary>
    Month,

    /// <summary>A page of news, which only has a picture.</summary>
    Notice,
}
