/*
 * Holds the player's gold against the price pushed to the tree, then asks the server to compose
 * the chosen number.
 */
namespace Client.Features;

/// <summary>Makes as many things of their fragments as were chosen.</summary>
public sealed class NEventComposeStuff : NTreeLeaf
{
    public void ComposeStuff()
    {
        if (NGlobal.MGame.playerInfo.Gold < Value("_composePrice").AsInt())
        {
            NContainerLobby.Instance?.GoldLack();
            return;
        }

        NRequest.RequestComposeChipItem(Value("_dataId").AsInt() ?? 0, Value("_numberChange").AsInt() ?? 0, static made =>
        {
            // After a refusal the view stays open and nothing is broadcast.
            if (!made)
                return;

            Views.Back();
            NForestRoot.Broadcast("_stuffUpdate");
        });
    }
}
