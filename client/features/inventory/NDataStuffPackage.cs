/*
 * Keeps the player's item stacks and answers questions about them. SetData brings in the whole
 * list; after that, single stacks arrive through the Replace methods, which merge them by stack
 * number and then tell listeners. Until m_pData is set, such changes are dropped. A stack has its
 * own Id as well as the ItemId of what it holds, and lookups must use the right one.
 */
namespace Client.Features;

/// <summary>The player's bag: a record for each stack of items.</summary>
public sealed partial class NDataStuffPackage : NDataPackage
{
    private const int SweepTicket = 880040;

    /// <summary>
    /// ExpStuffId takes the first of these that is in the bag, so their order decides which potion
    /// is used up first.
    /// </summary>
    private static readonly int[] Potions = [880010, 880011, 880012, 880013, 880014, 880015];

    private List<StuffInfo> Bag { get; set; } = [];

    public override void SetData(object? pData)
    {
        // Keeps the very list that is passed in, or an empty one for null. Set before the base
        // call, so that whatever the base sets off already reads the new bag.
        Bag = (List<StuffInfo>?)pData ?? [];
        base.SetData(pData);
    }

    public override void RequestData() => NRequest.RequestStuffInfoList();

    /// <summary>
    /// Hands out the live list: later merges show through it, and a merge during a foreach over it
    /// makes the loop throw.
    /// </summary>
    public IReadOnlyList<StuffInfo> GetStuffInfos() => Bag;

    /// <summary>A stack by its own number.</summary>
    public StuffInfo? GetStuffInfo(int id) => Bag.Find(stuff => stuff.Id == id);

    public StuffInfo? GetStuffInfoByItemId(int itemId) => Bag.Find(stuff => stuff.ItemId == itemId);

    /// <summary>
    /// Reads the first stack of the item, and gives 0 if there is none.
    /// </summary>
    public int ItemCount(int itemId) => GetStuffInfoByItemId(itemId)?.Count ?? 0;

    public int StuffCount(int stuffId) => GetStuffInfo(stuffId)?.Count ?? 0;

    /// <summary>Tickets for sweeps.</summary>
    public int SDCount() => ItemCount(SweepTicket);

    public bool IsExistItem(int itemId) => ItemCount(itemId) > 0;

    /// <summary>The weakest potion that there is, or 0.</summary>
    public int ExpStuffId() =>
        Potions.FirstOrDefault(potion => Bag.Exists(stuff => stuff.ItemId == potion && stuff.Type == (int)EItemType.EST_Consume && stuff.Count > 0));

    /// <summary>Counts one more of an item, or one less, before the server has said so; nobody is told.</summary>
    public void AddStuffInfoCountByItemId(int itemId, bool bAdd)
    {
        // An item that is not in the bag is ignored, so no stack is made up for it. A count that
        // drops to 0 leaves its stack in place here.
        int place = Bag.FindIndex(stuff => stuff.ItemId == itemId);
        if (place >= 0)
            Bag[place] = Bag[place].With(stuff => stuff.Count += bAdd ? 1 : -1);
    }

    /// <summary>
    /// Null if the bag lacks the item, even when the table knows its name.
    /// </summary>
    public string? GetItemName(int itemId) => GetStuffInfoByItemId(itemId) is null ? null : NGlobal.SysItemInfoList[itemId]?.Name;

    /// <summary>What all of an item would bring.</summary>
    public int GetItemSoldPrice(int itemId) => (NGlobal.SysItemInfoList[itemId]?.SoldGold ?? 0) * ItemCount(itemId);

    /// <summary>There are enough fragments to make one.</summary>
    public bool CanBeComposed(int itemId)
    {
        // Looks at fragments alone, where CanMake also accepts the finished item or its recipe.
        // With 30 needed, 25 held gives false.
        if (NGlobal.SysItemInfoList.ChipDataByItemId(itemId) is { } chip)
            return ItemCount(chip.ItemId) >= chip.ItemCount;

        // Warns of an item that the table knows but that has no fragments; an unknown id just
        // gives false.
        if (NGlobal.SysItemInfoList[itemId] != null)
            Log.Warning($"has no chip data by itemid : {itemId}");
        return false;
    }

    /// <summary>
    /// Having a row in the breakdown table is what counts, not the stack's type.
    /// </summary>
    public List<StuffInfo> GetAllTreasureBreakDownStuff() =>
        Bag.FindAll(stuff => NGlobal.SysTreasureItemBreakDownList.GetTreasureItemBreakDownByItemId(stuff.ItemId) != null);

    /// <summary>What could be fed to runes.</summary>
    public List<StuffInfo> GetAllStrengthenStuff() => Bag.FindAll(static stuff => (EItemType)stuff.Type is EItemType.EST_Equipment or EItemType.EST_CheckupedRune
        || IsConsumed(stuff, EConsumeType.ECT_RunefStrengthMaterial));

    public List<StuffInfo> GetAllRemainsDealStuff() => Bag.FindAll(static stuff => stuff.Type == (int)EItemType.EST_GhostStone);

    /// <summary>What a kind of weapon learns from.</summary>
    public List<StuffInfo> GetAddStoneRingExp(WeaponType weaponType) =>
        Bag.FindAll(stuff => IsConsumed(stuff, weaponType == WeaponType.HolyStone ? EConsumeType.ECT_ADD_STONE_EXP : EConsumeType.ECT_ADD_RING_EXP));

    /// <summary>What is only there to be sold.</summary>
    public List<StuffInfo> GetAllGoldItem() =>
    [
        .. from stack in Bag.Index()
           where stack.Item.Count > 0 && RowOf(stack, "iteminfo") is { Type: (int)EItemType.EST_Consume, ConsumeType: (int)EConsumeType.ECT_Gold }
           select stack.Item,
    ];

    /// <summary>Stores a stack as it is now; a used-up one goes.</summary>
    public void ReplaceStuffInfo(StuffInfo info)
    {
        // Before the bag has been loaded there is nothing to merge into.
        if (m_pData is null)
            return;

        // Merged before any broadcast, so that listeners who read the bag find the new state.
        Merge(info);
        var type = (EItemType)info.Type;
        // Equipment and consumables send both broadcasts, treasures just the second, and other
        // types neither. TellChange follows for all of them.
        if (type is EItemType.EST_Equipment or EItemType.EST_Consume)
            NForestRoot.Broadcast("_cardPoint");
        if (type is EItemType.EST_Equipment or EItemType.EST_Consume or EItemType.EST_Treasure)
            NForestRoot.Broadcast("_treasureTalent");
        TellChange();
    }

    public void ReplaceStuffInfos(IEnumerable<StuffInfo> infos)
    {
        // Each stack sends its own messages, so ten stacks make listeners react ten times.
        foreach (var info in infos)
            ReplaceStuffInfo(info);
    }

    public void ReplaceStuffInfoForLua(byte[] buffer)
    {
        // Tested before decoding, so the bytes are not even read while there is no bag.
        if (m_pData is null)
            return;

        Merge(Wire.Decode<StuffInfo>(buffer));
        // Sent whatever the type of the stack, unlike in ReplaceStuffInfo.
        NForestRoot.Broadcast("_cardPoint");
        TellChange();
    }

    /// <summary>Tells of a stack that no table knows.</summary>
    private static NSysItemInfo? RowOf((int Place, StuffInfo Stuff) stack, string what)
    {
        // Place is the stack's index in the bag and serves the log. Callers get null for an
        // unknown item, and their conditions then leave the stack out.
        var row = NGlobal.SysItemInfoList[stack.Stuff.ItemId];
        if (row is null)
            Log.Error($"[{stack.Place}][{stack.Stuff.ItemId}]{what} is null");
        return row;
    }

    /// <summary>
    /// The type comes from the stack but the use from the table; a missing row means false.
    /// </summary>
    private static bool IsConsumed(StuffInfo stuff, EConsumeType use) =>
        stuff.Type == (int)EItemType.EST_Consume && NGlobal.SysItemInfoList[stuff.ItemId]?.ConsumeType == (int)use;

    private static void TellChange() => NGlobal.MEventSystem.TriggerEvents("SystemStuff", "EventStuffChanged");

    /// <summary>
    /// Matches by the stack's own Id, so two stacks of one item stay apart. For a known stack 7, a
    /// count of 0 removes it, while a count of 5 replaces it at the same place and keeps the order.
    /// An unknown stack goes to the end.
    /// </summary>
    private void Merge(StuffInfo info)
    {
        int place = Bag.FindLastIndex(stuff => stuff.Id == info.Id);
        if (place < 0)
            Bag.Add(info);
        else if (info.Count < 1)
            Bag.RemoveAt(place);
        else
            Bag[place] = info;
    }
}
