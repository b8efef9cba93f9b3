namespace Server;

/// <summary>What using an item does, by the numbers in the table of items.</summary>
internal enum ItemUse
{
    TeachHero = 1,
    BeSold = 3,
    FeedRune = 5,
    FightInArena = 10,
    ChangeShop = 11,
    FeedStone = 23,
    FeedRing = 24,
    OpenForAny = 30,
    OpenForChosen = 31,
    OpenForAll = 32,
    HurryMarch = 33,
    FeedBeast = 38,
}
