namespace Client.Game;

public sealed partial class NManagerGame
{
    /// <summary>The refreshes of a shop bought today, and the price of the next.</summary>
    public int buyToFreshNum { get; set; }
    public int buyToFreshCost { get; set; }

    public string GetShopName(int shopPageType) =>
        ShopPage.Find(shopPageType) is { } page ? NManagerLanguage.TextByKeyAndValue(page.Name) : "";

    public bool IsShopOpen(int type) => ShopPage.IsOpen(type);

    public void OpenTipsByShopPageType(int pageType) => ShopPage.SayWhyClosed(pageType);

    /// <summary>Leads the player to where an item can be had.</summary>
    public void GetGotoShop(int levelId, int itemId, int treasureItemId) =>
        LuaScriptMgr.Instance?.CallLuaFunction("GotoFunctionPanel", levelId, itemId, treasureItemId);
}
