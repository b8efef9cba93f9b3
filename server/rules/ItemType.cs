namespace Server;

/// <summary>The kinds in the table of items that the server tells apart.</summary>
internal enum ItemType
{
    Wearable = 1,
    Stone = 3,
    Fragment = 4,
    Consumable = 5,
    BeastStone = 10,
}
