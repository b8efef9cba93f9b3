namespace Client.Features;

/// <summary>Packs that pay every day for a month.</summary>
public sealed partial class NDataProductPackage
{
    private readonly Dictionary<string, bool> m_monthPakcetFirstOpen = [];

    /// <param name="isFirst">False once the player has looked at the offer.</param>
    public void SetMonthPacketIsFirstOpen(string productId, bool isFirst)
    {
        m_monthPakcetFirstOpen[productId] = isFirst;
        NForestRoot.Broadcast("_eventPoint");
    }

    public bool GetMonthPacketIsFirstOpen(string productId) => m_monthPakcetFirstOpen.GetValueOrDefault(productId, true);
}
