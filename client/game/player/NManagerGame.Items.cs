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

    /// <summary>Whether the bag holds an item or all that it is composed of.</summary>
    public bool ItemCanEquip(int itemId)
    {
        var left = new Dictionary<int, int>();
        foreach (var stuff in StuffInfoPackage.GetStuffInfos())
            left[stuff.ItemId] = stuff.Count;

        var wanted = new Queue<int>([itemId]);
        while (wanted.TryDequeue(out int id))
        {
            if (Take(id, 1))
                continue;

            if (NGlobal.SysItemInfoList.ChipDataByItemId(id) is { } chip)
            {
                if (!Take(chip.ItemId, chip.ItemCount))
                    return false;
            }
            else if (NGlobal.SysItemConfigList[id] is { } recipe)
            {
                foreach (int part in recipe.SubItem)
                    wanted.Enqueue(part);
            }
            else
            {
                return false;
            }
        }

        return true;

        bool Take(int id, int count)
        {
            if (left.GetValueOrDefault(id) < count)
                return false;

            left[id] -= count;
            return true;
        }
    }
}
