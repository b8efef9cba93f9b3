namespace Client.Config;

/// <summary>All items, and which of them make or feed another thing.</summary>
public sealed class NSysItemInfoList : NData<NSysItemInfo>
{
    private Dictionary<int, NSysItemInfo> _stonesByActor = [];
    private Dictionary<int, NSysItemInfo> _stonesByShenShou = [];
    private Dictionary<int, NSysItemInfo> _chipsByItem = [];

    public override void Load(string text)
    {
        base.Load(text);
        _stonesByActor = MadeBy(EItemType.EST_GhostStone);
        _stonesByShenShou = MadeBy(EItemType.EST_ShenShouStone);
        _chipsByItem = MadeBy(EItemType.EST_Chip);
    }

    /// <summary>The soul stone of a hero, or 0.</summary>
    public int GetActorStoneItemID(int actorid) => _stonesByActor.GetValueOrDefault(actorid)?.ID ?? 0;

    public int GetShenShouStoneItemID(int actorid) => _stonesByShenShou.GetValueOrDefault(actorid)?.ID ?? 0;

    /// <summary>The chip that an item is made of, and how many it takes.</summary>
    public NChipData? ChipDataByItemId(int itemId) =>
        _chipsByItem.GetValueOrDefault(itemId) is { } chip ? new NChipData(chip.ID, chip.ChipReq) : null;

    public int GetChipIdByItemId(int itemId) => _chipsByItem.GetValueOrDefault(itemId)?.ID ?? 0;

    /// <summary>The items that give experience to a kind of weapon.</summary>
    public List<int>? GetWeaponItemsByType(WeaponType type)
    {
        switch (type)
        {
            case WeaponType.HolyStone:
                return Consumed(EConsumeType.ECT_ADD_STONE_EXP);
            case WeaponType.HolyRing:
                return Consumed(EConsumeType.ECT_ADD_RING_EXP);
            default:
                Log.Error($"GetWeaponItemsByItems == null : {type}");
                return null;
        }
    }

    public List<int> GetShenShouExpItems() => Consumed(EConsumeType.ECT_ADD_SHENGSHOU_EXP);

    private List<int> Consumed(EConsumeType type) => [.. ElementList.Where(item => item.ConsumeType == (int)type).Select(item => item.ID)];

    private Dictionary<int, NSysItemInfo> MadeBy(EItemType type)
    {
        var made = new Dictionary<int, NSysItemInfo>();
        foreach (var item in ElementList.Where(item => item.Type == (int)type && item.ComposeToOne() != 0 && this[item.ID] == item))
        {
            if (!made.TryAdd(item.ComposeToOne(), item))
                throw new FormatException($"items {made[item.ComposeToOne()].ID} and {item.ID} both become {item.ComposeToOne()}");
        }

        return made;
    }
}

/// <summary>A chip and how many of it make the item.</summary>
public sealed record NChipData(int ItemId, int ItemCount);
