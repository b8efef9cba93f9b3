namespace Client.Features;

/// <summary>What diamonds can add when the bag has nothing for a hero.</summary>
public sealed partial class NDataCardPackage
{
    private const int QuickEquipPrivilege = 1000;

    private static bool QuickEquipIsOpen =>
        NGlobal.VipFunctionList.IsOpenByVipType(QuickEquipPrivilege) || NGlobal.FunctionList.IsOpen(EFunctionType.QuickEquipItem);

    /// <summary>The item that belongs into a slot at the hero's quality; -1 for none.</summary>
    public int GetActorEquipItemBySeq(int actorId, int seq) =>
        GetOwnedCardInfo(actorId) is { } hero ? NGlobal.ActorItemConfigList.ActorEquipConfig(actorId, hero.Quality, seq) : -1;

    public bool CanEquipMeetLevel(int actorId, int itemId) =>
        NGlobal.SysItemInfoList[itemId] is { } item && GetOwnedCardInfo(actorId)?.Level >= item.RankLimit;

    /// <summary>Something can be bought for the hero, and nothing put on without buying.</summary>
    public bool CanQuickEquipItem(int actorId)
    {
        if (!QuickEquipIsOpen)
            return false;

        var wanted = Enumerable.Range(1, EquipmentSlots).Where(seq => !IsEquip(actorId, seq))
            .Select(seq => GetActorEquipItemBySeq(actorId, seq)).Where(item => CanEquipMeetLevel(actorId, item)).ToArray();
        return !wanted.Any(NGlobal.MGame.StuffInfoPackage.CanMake) && wanted.Any(CanBuy);
    }

    public bool CanQuickEquipItemSeq(int actorId, int seq) =>
        QuickEquipIsOpen && !IsEquip(actorId, seq) && GetActorEquipItemBySeq(actorId, seq) is var item
        && CanBuy(item) && CanEquipMeetLevel(actorId, item) && !NGlobal.MGame.StuffInfoPackage.CanMake(item);

    /// <summary>What must be bought to make an item: the things, and how many of each. Empty if nothing can or need be.</summary>
    public List<List<int>> CanQuickBuyItem(int itemId)
    {
        if (!QuickEquipIsOpen)
            return [];

        var needed = NGlobal.SysItemInfoList.ChipDataByItemId(itemId) is { } chip
            ? [(Item: chip.ItemId, Count: chip.ItemCount)]
            : (NGlobal.SysItemConfigList[itemId]?.SubItem ?? []).CountBy(static part => part).Select(static part => (Item: part.Key, Count: part.Value));
        var missing = needed.Select(static part => part with { Count = part.Count - NGlobal.MGame.StuffInfoPackage.ItemCount(part.Item) })
            .Where(static part => part.Count > 0 && CanBuy(part.Item)).ToList();
        return missing.Count == 0 ? [] : [[.. missing.Select(static part => part.Item)], [.. missing.Select(static part => part.Count)]];
    }

    private static bool CanBuy(int itemId) => NGlobal.SysItemInfoList[itemId]?.CanBuy ?? false;
}
