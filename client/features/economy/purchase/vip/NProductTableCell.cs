/*
 * Spreads the product ids of one row over its items and hides the items that get none, as in a
 * last row with one product.
 */
namespace Client.Features;

/// <summary>A row of products.</summary>
public sealed class NProductTableCell : NTableCell
{
    [Authored] public NVipBuyItem[] buyItems { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        var products = data as List<string> ?? [];
        for (int i = 0; i < buyItems.Length; i++)
        {
            buyItems[i].Node.SetActive(i < products.Count);
            if (i < products.Count)
                buyItems[i].SetVipBuyItem(products[i]);
        }
    }
}
