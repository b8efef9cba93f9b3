namespace Client.Game;

/// <summary>What the bag has for equipping heroes and calling them.</summary>
public sealed partial class NManagerGame
{
    /// <summary>The item that the panels for composing and finding work on.</summary>
    public int ComposeItemId { get; set; }

    public StuffInfo? GetStuffInfo(int itemid) => StuffInfoPackage.GetStuffInfoByItemId(itemid);

    public int GetStoneByActorID(int actorid) => StuffInfoPackage.ItemCount(NGlobal.SysItemInfoList.GetActorStoneItemID(actorid));

    public int GetShenShouStoneByActorID(int actorid) => StuffInfoPackage.ItemCount(NGlobal.SysItemInfoList.GetShenShouStoneItemID(actorid));

    /// <summary>Soul stones that fit every hero.</summary>
    public int GetUniversalStoneCount() => GetStoneByActorID(NConstValue.AllCardType);

    public bool ItemCanEquip(int itemId) => StuffInfoPackage.CanMake(itemId);
}
