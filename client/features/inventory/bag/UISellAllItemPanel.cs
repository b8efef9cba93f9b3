/*
 * Shows the stacks that come with the intent and asks for their sale. OpenPanel turns them into
 * item ids for "_sellItemIdList"; SellAllItemButton sends only the shop type, not the ids, and
 * closes without waiting for an answer.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>Offers to sell all that is only there to be sold.</summary>
public sealed class UISellAllItemPanel : NViewBase
{
    private const float PopIn = 0.45f;

    private ShopPageType _shopType = ShopPageType.COMMON_SHOP;

    /// <summary>Grows out of nothing.</summary>
    [Authored] public Node aniObj { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Without this key the type stays as it was, at first COMMON_SHOP.
        if (data?.HaveKey("_openSwitchShopPage") ?? false)
            _shopType = data.Value<ShopPageType>("_openSwitchShopPage");
        Push("_sellItemIdList", data?.Value<List<StuffInfo>>("_myGoldItemListData")?.ConvertAll(static stack => stack.ItemId));
        aniObj.LocalScale = Vector3.Zero;
        Move.Scale(aniObj, Vector3.One, PopIn);
    }

    public void SellAllItemButton()
    {
        NRequest.ShopSellAllItemRequest((int)_shopType, null);
        Views.Back();
    }
}
