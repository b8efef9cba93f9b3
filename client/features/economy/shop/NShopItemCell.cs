/*
 * Fills the slots of one shelf from the list that NShopTabelData gives for a row, and hides those
 * past its end.
 */
namespace Client.Features;

/// <summary>A shelf of the shop.</summary>
public sealed class NShopItemCell : NTableCell
{
    [Authored] public NShopItem[] m_shopItems { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        var row = data as List<ShopItems> ?? [];
        for (int i = 0; i < m_shopItems.Length; i++)
        {
            m_shopItems[i].Node.SetActive(i < row.Count);
            if (i < row.Count)
                m_shopItems[i].SetShopItem(row[i]);
        }
    }
}
