namespace Server;

/// <summary>What diamonds buy.</summary>
internal static class Goods
{
    private const int NotForSale = 999999;

    public static bool IsForSale(this Row item) => item.Number("RMB_VALUE") != NotForSale;
}
