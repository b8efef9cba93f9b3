/*
 * Fills its slots from three lists in the bag, where the same index in each describes one item by
 * id, count and type. Without the list of ids nothing changes.
 */
namespace Client.Features;

/// <summary>Shows what a sweep has brought besides its runs: three lists of equal length.</summary>
public sealed class NEventDropExarItemData : NTreeLeafData
{
    [Authored] public NEventDropItem[] m_items { get; set; } = [];

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data?.Value<List<int>>("_exarDropItemId") is not { } ids)
            return;

        // Only the ids are checked, so whoever sends them must send the other two lists as well,
        // and no shorter.
        var counts = data.Value<List<int>>("_exarDropItemCount")!;
        var types = data.Value<List<int>>("_exarDropItemType")!;
        for (int i = 0; i < m_items.Length; i++)
        {
            if (i < ids.Count)
                m_items[i].SetDropId(ids[i], counts[i], types[i]);
            else
                m_items[i].SetNoDrop();
        }
    }
}
