namespace Client.Features;

/// <summary>On which tab of the bag a stack lies, and in what order.</summary>
public static class BagOrder
{
    private const int Equipment = 1, Treasures = 2, Stones = 3, Runes = 4, StormLand = 5;

    /// <summary>These come before all other treasures.</summary>
    private const int FirstTreasure = 1300001, LastTreasure = 1300004;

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
    public static List<StuffInfo> Sorted(int tab)
    {
        var stacks = NGlobal.MGame.StuffInfoPackage.GetStuffInfos().Where(stack => stack.Type != 0 && stack.Count > 0 && Tab(stack) == tab);
        return [.. tab switch
        {
            Equipment => stacks.OrderBy(static s => Row(s)?.Type).ThenByDescending(Quality).ThenByDescending(Count).ThenBy(Item),
            Treasures => stacks.OrderBy(static s => s.ItemId is >= FirstTreasure and <= LastTreasure ? s.ItemId : int.MaxValue).ThenByDescending(Quality),
            Stones => stacks.OrderBy(static s => Row(s)?.Type).ThenBy(Item),
            Runes => stacks.OrderBy(static s => s.Type).ThenByDescending(Quality).ThenByDescending(static s => Row(s)?.RuneStar).ThenBy(Item),
            StormLand => stacks.OrderBy(Item),
            _ => stacks.OrderByDescending(Quality).ThenByDescending(Count).ThenBy(Item),
        }];
    }

    private static NSysItemInfo? Row(StuffInfo stack) => NGlobal.SysItemInfoList[stack.ItemId];

    private static int Quality(StuffInfo stack) => Row(stack)?.Quality ?? 0;

    private static int Count(StuffInfo stack) => stack.Count;

    private static int Item(StuffInfo stack) => stack.ItemId;
}
