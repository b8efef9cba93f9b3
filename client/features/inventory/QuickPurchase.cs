namespace Client.Features;

/// <summary>Offers to pay with diamonds for what a step of growth lacks.</summary>
public static class QuickPurchase
{
    /// <param name="function">Opens the offer; before that the player is told where to find the thing.</param>
    public static void Offer(EFunctionType function, int item, int missing, Callback agreed)
    {
        if (NGlobal.SysItemInfoList[item] is not { CanBuy: true } thing || !NGlobal.FunctionList.IsOpen(function))
        {
            PriceThing.ShowWayTo(item);
            return;
        }

        int price = missing * thing.RMBValue;
        Views.Ask(NManagerLanguage.TextByKeyAndValue("growth_quick", $"{thing.Name} x{missing}", price), EMessageType.EMT_TWOBTN, () =>
        {
            if (NGlobal.MGame.playerInfo.Rmb < price)
                NContainerLobby.Instance?.TipTopUp();
            else
                agreed();
        });
    }
}
