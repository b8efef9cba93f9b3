/*
 * Fills the authored slots from a list of item ids and hides the slots past its end. Ids beyond
 * the last slot are not shown but still count in the gold total.
 */
namespace Client.Features;

/// <summary>Lists the items of the value, and adds up what they bring.</summary>
public sealed class NEventGridSellItems : NTreeLeaf
{
    [Authored] public SellItem[] m_sellItems { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        var items = data as List<int> ?? [];
        for (int i = 0; i < m_sellItems.Length; i++)
        {
            m_sellItems[i].Node.SetActive(i < items.Count);
            if (i < items.Count)
                m_sellItems[i].SetSellItem(items[i]);
        }

        Push("_sellAllGold", items.Sum(NGlobal.MGame.StuffInfoPackage.GetItemSoldPrice));
    }
}
