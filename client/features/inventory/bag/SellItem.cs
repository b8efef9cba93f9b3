/*
 * Fills one slot of the sell list from an item id alone. The count is read from the bag during the
 * call, so a later change needs another call.
 */
namespace Client.Features;

/// <summary>One kind of thing that is about to be sold.</summary>
public sealed class SellItem : Component
{
    [Authored] public NUIWidgetStuff m_stuffItem { get; set; } = null!;
    [Authored] public Label m_itemName { get; set; } = null!;
    [Authored] public Label m_itemCount { get; set; } = null!;

    public void SetSellItem(int itemId)
    {
        m_stuffItem.SetItemId(itemId, isLittle: true);
        m_itemName.Text = NGlobal.MGame.StuffInfoPackage.GetItemName(itemId) ?? "";
        m_itemCount.Text = $"x{NGlobal.MGame.StuffInfoPackage.ItemCount(itemId)}";
    }
}
