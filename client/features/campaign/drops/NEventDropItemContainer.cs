/*
 * Fills the slots in order from a list of ids, without counts, and empties those left over; data
 * of another kind changes nothing.
 */
namespace Client.Features;

/// <summary>Shows items by their ids.</summary>
public sealed class NEventDropItemContainer : NTreeLeaf
{
    [Authored] public NEventDropItem[] m_drops { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not IReadOnlyList<int> items)
            return;

        for (int i = 0; i < m_drops.Length; i++)
        {
            if (i < items.Count)
                m_drops[i].SetDropId(items[i]);
            else
                m_drops[i].SetNoDrop();
        }
    }
}
