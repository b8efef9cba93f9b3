/*
 * Sends the chosen stack and number to be sold; the callback then closes the view and broadcasts
 * "_stuffUpdate".
 */
namespace Client.Features;

/// <summary>Sells as many as were chosen.</summary>
public sealed class NEventSellStuff : NTreeLeaf
{
    public void SellStuff() => NRequest.RequestSellPlayerItem(Value("_dataId").AsInt() ?? 0, Value("_numberChange").AsInt() ?? 0, () =>
    {
        Views.Back();
        NForestRoot.Broadcast("_stuffUpdate");
    });
}
