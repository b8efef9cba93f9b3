namespace Server;

/// <summary>The kinds in the table of items that the server tells apart.</summary>
internal enum ItemType
{
    /// <summary>What a hero has from the start, such as weapons.</summary>
    Innate = 0,
    Wearable = 1,
    Stone = 3,
    Fragment = 4,
    Consumable = 5,
    UnknownRune = 6,
    Rune = 7,
    BeastStone = 10,
}
