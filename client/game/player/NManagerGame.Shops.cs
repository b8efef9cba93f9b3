namespace Client.Game;

public sealed partial class NManagerGame
{
    /// <summary>The refreshes of a shop bought today, and the price of the next.</summary>
    public int buyToFreshNum { get; set; }
    public int buyToFreshCost { get; set; }

    public string GetShopName(int shopPageType) =>
        ShopPage.Find(shopPageType) is { } page ? NManagerLanguage.TextByKeyAndValue(page.Name) : "";

    public bool IsShopOpen(int type) => (ShopPageType)type switch
    {
        ShopPageType.VIP_SHOP => Vip.VipLevel >= NGlobal.SysConfig.GetIntConfigValue("vip_shop_vipLv_limit")
            || VipShopPackage is { endSecs: > 0, isSyncShow: true },
        ShopPageType.GUILD_SHOP when playerInfo.GuildId <= 0 => false,
        _ => ShopPage.Find(type)?.Function is { } function && NGlobal.FunctionList.IsOpenByFunctionType((int)function),
    };

    /// <summary>Tells why a page can't be entered yet.</summary>
    public void OpenTipsByShopPageType(int pageType)
    {
        const string siegeTip = "borderlandswar_shop";
        if ((ShopPageType)pageType == ShopPageType.SIEGE_SHOP)
            NViewContainerBase.Instance?.OpenCNFormatTips(siegeTip, NGlobal.FunctionList.FunctionLevelById((int)EFunctionType.SiegeBattle));
        else if (ShopPage.Find(pageType) is { Tip: > 0 } page)
            NViewContainerBase.Instance?.OpenTips(page.Tip);
    }

    /// <summary>Leads the player to where an item can be had.</summary>
    public void GetGotoShop(int levelId, int itemId, int treasureItemId) =>
        LuaScriptMgr.Instance?.CallLuaFunction("GotoFunctionPanel", levelId, itemId, treasureItemId);
}
