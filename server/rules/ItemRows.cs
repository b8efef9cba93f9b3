namespace Server;

/// <summary>What rows of the table of items tell.</summary>
internal static class ItemRows
{
    private const int NotForSale = 999999;

    public static ItemType ItemKind(this Row item) => (ItemType)item.Number("TYPE");

    /// <summary>Diamonds buy it.</summary>
    public static bool IsForSale(this Row item) => item.Number("RMB_VALUE") != NotForSale;

    public static ItemUse Use(this Row item) => (ItemUse)item.Number("COMSUME_TYPE");
}
