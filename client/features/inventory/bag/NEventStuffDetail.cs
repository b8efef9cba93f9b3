/*
 * Fills one list of rows about the item in a bag stack. TreeData finds the stack through
 * "_dataId", picks the entries by the flags and hands them to Show together with the Draw method
 * that fits them. Show looks after the rows, and the Draw method writes one entry into one row.
 */
namespace Client.Features;

/// <summary>One of the lists about an item. Its flags say which; an empty one is hidden.</summary>
public sealed class NEventStuffDetail : NTreeLeafData
{
    /// <summary>
    /// Holds the clones of instantObject. It only grows; rows past the current entries are switched
    /// off, not removed.
    /// </summary>
    private readonly List<Node> m_instantObjectList = [];

    [Authored] public Layout grid { get; set; } = null!;

    /// <summary>The list with its heading.</summary>
    [Authored] public Node eventObject { get; set; } = null!;

    /// <summary>Copied for each row.</summary>
    [Authored] public Node instantObject { get; set; } = null!;

    /// <summary>Gets the number of rows.</summary>
    [Authored] public string nextEventKey { get; set; } = "";

    /// <summary>What it makes.</summary>
    [Authored] public bool isEquipmentItem { get; set; }

    /// <summary>Who wears it.</summary>
    [Authored] public bool isPlayerItem { get; set; }

    /// <summary>Where it drops.</summary>
    [Authored] public bool isAccessItem { get; set; }

    /// <summary>
    /// The flags are tested in order: isEquipmentItem wins over isPlayerItem, and that over
    /// isAccessItem. With none of them set the list is empty.
    /// </summary>
    protected override void TreeData(string? eventKey, NIntent? data)
    {
        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data?.Value<int>("_dataId") ?? 0);
        var item = stack is null ? null : NGlobal.SysItemInfoList[stack.ItemId];
        // Stones of these two types show nothing under isEquipmentItem, whatever their
        // ComposeIdList holds.
        bool isStone = item?.Type is (int)EItemType.EST_GhostStone or (int)EItemType.EST_ShenShouStone;
        // An item that is not found still goes through Show, because that is what hides the rows
        // left from the item before.
        if (item is null)
            Show<int>([], static (_, _) => { });
        else if (isEquipmentItem)
            Show(isStone ? [] : item.ComposeIdList, DrawMade);
        else if (isPlayerItem)
            Show(item.Type == (int)EItemType.EST_Equipment ? item.EquipIdList : [], DrawWearer);
        else
            Show(isAccessItem ? item.DropIdList : [], DrawPlace);
    }

    private static void DrawMade(Node row, int id)
    {
        if (row.Get<NGetEquipmentItem>() is not { } made || NGlobal.SysItemInfoList[id] is not { } item)
            return;

        made.SetEquipmentItemName(item.Name);
        made.SetIconQuality(item.Quality);
        made.SetIconSprite(item.ResourceName);
    }

    private static void DrawWearer(Node row, NItemEquipData wearer)
    {
        if (row.Get<NGetPlayerItem>() is not { } hero)
            return;

        hero.SetIconSprite(NGlobal.HeroInfoList[wearer.ActorId]?.UIIcon ?? "");
        hero.SetIconQuality(wearer.Quality);
        hero.SetPlayerItemName(wearer.ActorId, wearer.Quality);
    }

    private static void DrawPlace(Node row, int id)
    {
        if (row.Get<NGetAccessItem>() is not { } place)
            return;

        var map = NGlobal.MapInfoList[id];
        // The script function gets the id and the map's name, or an empty name when no map has
        // this id. Without a script manager or a result the text is empty.
        place.SetAccessName(LuaScriptMgr.Instance?.CallLuaFunction<string>("GetGotoText", id, map?.Name ?? "") ?? "");
        // The last argument is false when no map has this id, both here and for the boss quality.
        place.SetLevlIcon(map?.LevelRes ?? "", map != null);
        place.SetBossQuality(map?.bossQuality ?? 0, map != null);
    }

    /// <summary>Rows are made when they are first needed and then kept.</summary>
    private void Show<T>(T[] entries, Action<Node, T> draw)
    {
        eventObject.SetActive(entries.Length > 0);
        // Three entries and then five add two clones on the second call; two entries after that
        // leave three rows hidden.
        while (m_instantObjectList.Count < entries.Length)
            m_instantObjectList.Add(instantObject.Clone(grid.Node));
        for (int i = 0; i < m_instantObjectList.Count; i++)
        {
            m_instantObjectList[i].SetActive(i < entries.Length);
            if (i < entries.Length)
                draw(m_instantObjectList[i], entries[i]);
        }

        // Comes after the rows are switched, so that the layout works with those that are on now.
        grid.Reposition();
        // For an empty list no number is pushed, not even 0.
        if (entries.Length > 0)
            Push(nextEventKey, entries.Length);
    }
}
