namespace Client.Features;

public sealed class NSysTreasurePropertyInfoList()
    : NKeyedData<NSysTreasureProperty, string>(static row => GetHashCode(row.ItemID, row.Level, row.Type), "Treasure consume has the same code!")
{
    public static string GetHashCode(int itemId, int level, int type) => $"{itemId}-{level}-{type}";

    public NSysTreasureProperty? GetInfoByItemIdAndLevel(int itemId, int level, int type) => Find(GetHashCode(itemId, level, type));

    /// <summary>What a level of a treasure or of a part gives.</summary>
    public NSysTreasureProperty? GainOf(int itemId, int level) =>
        GetInfoByItemIdAndLevel(itemId, level, NSysTreasureProperty.OfPart) ?? GetInfoByItemIdAndLevel(itemId, level, NSysTreasureProperty.OfTreasure);

    /// <summary>The highest level of any treasure: they all end at the same one.</summary>
    public int GetTreasureMaxLevel(int itemId) => Rows.Select(row => row.Level).DefaultIfEmpty().Max();
}
