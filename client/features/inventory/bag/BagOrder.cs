/*
 * Sorts the bag into tabs. Sorted keeps the stacks that Tab assigns to the wanted tab and orders
 * them with the comparison that Of picks for it, so a new tab needs an entry in both switches
 * unless the defaults suit it.
 */
namespace Client.Features;

/// <summary>On which tab of the bag a stack lies, and in what order.</summary>
public static class BagOrder
{
    private const int Equipment = 1, Treasures = 2, Stones = 3, Runes = 4, StormLand = 5;

    /// <summary>
    /// A type that isn't named falls to the tab one below its number, so type n lands on tab n - 1.
    /// </summary>
    public static int Tab(StuffInfo stack) => (EItemType)stack.Type switch
    {
        EItemType.EST_Consume => 0,
        EItemType.EST_Equipment or EItemType.EST_Reel or EItemType.EST_Chip => Equipment,
        EItemType.EST_Treasure => Treasures,
        EItemType.EST_GhostStone or EItemType.EST_ShenShouStone => Stones,
        EItemType.EST_NoCheckupRune or EItemType.EST_CheckupedRune => Runes,
        EItemType.EST_StormLand => StormLand,
        _ => stack.Type - 1,
    };

    /// <summary>What there is none of isn't shown.</summary>
    public static List<StuffInfo> Sorted(int tab) =>
        [.. NGlobal.MGame.StuffInfoPackage.GetStuffInfos().Where(stack => stack.Type != 0 && stack.Count > 0 && Tab(stack) == tab).Order(Of(tab))];

    /// <summary>
    /// Tabs not named here, 0 among them, use the general comparison.
    /// </summary>
    private static Comparer<StuffInfo> Of(int tab) => Comparer<StuffInfo>.Create(tab switch
    {
        Equipment => NDataStuffPackage.CompareEquipmentInfo,
        Treasures => NDataStuffPackage.CompareTreasure,
        Stones => NDataStuffPackage.CompareStone,
        Runes => NDataStuffPackage.CompareRune,
        StormLand => NDataStuffPackage.CompareStormLand,
        _ => NDataStuffPackage.CompareStuffInfo,
    });
}
