/*
 * Brings new goods to the shown page. ClickRefrenceTime prefers the page's own item when the
 * player holds one, and otherwise asks for diamonds, except on the siege page, where nothing
 * happens. The item's way reloads the page through RefreshShop; the paid way needs no callback, as
 * its request broadcasts the new goods.
 */
namespace Client.Features;

/// <summary>New goods before their time: for a thing that brings them, or else for diamonds.</summary>
public sealed partial class NUIShop
{
    private const int Use = 196, Refresh = 230, NewThings = 2036;

    /// <summary>Where the statistics say that a player was sent to the diamonds from.</summary>
    private const int RmbRecharge = 7;
    private const int Refreshing = 3;

    public void ClickRefrenceTime()
    {
        var look = ShopPageLook.Of(shopType);
        int held = Game.StuffInfoPackage.ItemCount(look.ChangeItem);
        if (look.ChangeItem > 0 && held > 0)
            useItemUpdateShop(NManagerLanguage.TextByKeyAndValue(look.Question, held), look.ChangeItem);
        else if (shopType != ShopPageType.SIEGE_SHOP)
            UseRmbRefrence(shopType);
    }

    public void useItemUpdateShop(string str, int itemId) => Views.Ask(str, Use, () =>
    {
        // Looked up only after the answer, since the request needs the id of a stack that is still
        // there.
        if (Game.StuffInfoPackage.GetStuffInfoByItemId(itemId) is { } stack)
        {
            NRequest.RequestUseConsumeItem(stack.Id, 1, 0, () =>
            {
                NForestRoot.Broadcast("_stuffUpdate");
                RefreshShop();
            });
        }
    });

    /// <summary>
    /// The question gets the cost and the number less one, never below 0: 3 gives 2, and 0 gives 0.
    /// </summary>
    public void UseRmbRefrence(ShopPageType page) =>
        Views.Ask(NManagerLanguage.TextByKeyAndValue(NewThings, Game.buyToFreshCost, Math.Max(0, Game.buyToFreshNum - 1)), Refresh, () =>
        {
            // Checked at the answer, with the diamonds held at that moment.
            if (Game.playerInfo.Rmb >= Game.buyToFreshCost)
            {
                NRequest.RefreshShopRequest((int)page, null);
                return;
            }

            NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(RmbRecharge, Refreshing);
            NContainerLobby.Instance?.TipTopUp();
        });
}
