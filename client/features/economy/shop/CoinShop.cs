namespace Client.Features;

/// <summary>A button to the page of the shop that takes a mode's coins.</summary>
public sealed class CoinShop : Component
{
    [Authored] public ShopPageType page { get; set; }

    public void OnClick() => NContainerLobby.Instance?.CallScript("OpenShopPanel", (int)page);
}
