namespace Protocol;

/// <summary>The kinds of events that wait for each player, as the table of events numbers them.</summary>
public enum PlayerEventType
{
    FirstDays = 2,
    FirstPurchase = 7,
    Passes = 8,
    OwnHero = 9,
    VipLevel = 10,
    Diamonds = 11,
    MoreDiamonds = 12,
    Heroes = 13,
    Plain = 15,
}
