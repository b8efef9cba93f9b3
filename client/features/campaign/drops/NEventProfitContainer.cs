/*
 * Fills the slots with the items won and their counts and empties those left over. The type passed
 * is 0, so no item is marked as brought by an event.
 */
namespace Client.Features;

/// <summary>Shows a list of things won.</summary>
public sealed class NEventProfitContainer : NTreeLeaf2
{
    [Authored] public NEventDropItem[] m_items { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not IReadOnlyList<LevelDropItem> drops)
            return;

        for (int i = 0; i < m_items.Length; i++)
        {
            if (i < drops.Count)
                m_items[i].SetDropId(drops[i].ItemId, drops[i].Count, 0);
            else
                m_items[i].SetNoDrop();
        }
    }
}
