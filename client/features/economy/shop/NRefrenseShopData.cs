namespace Client.Features;

/// <summary>Marks what was just bought as sold.</summary>
public sealed class NRefrenseShopData : NForestLeaf
{
    [Authored] public NShopTabelData m_tableData { get; set; } = null!;

    protected override void ForestData(string eventKey, object? data)
    {
        if (data is ShopItems sold)
            m_tableData.ModifyShopItems(sold);
    }
}
