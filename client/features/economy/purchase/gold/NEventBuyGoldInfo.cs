namespace Client.Features;

/// <summary>Shows the exchange anew after one was made.</summary>
public sealed class NEventBuyGoldInfo : NForestLeaf
{
    [Authored] public UIRMBChangeGold m_mPanel { get; set; } = null!;

    protected override void ForestData(string eventKey, object? data) => m_mPanel.RefrencePanel(data.AsInt() ?? 0);
}
