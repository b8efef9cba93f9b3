/*
 * Keeps a table of the shop's pages and answers from it whether the player may enter one. Callers
 * pass the page as a plain number that is cast to the enum, so a number without a row finds null
 * instead of throwing. IsOpen decides on entry. SayWhyClosed gives the reason for a refusal but
 * does not ask IsOpen itself, so the caller has to.
 */
namespace Client.Features;

/// <summary>A page of the shop: the text that names it, the feature that opens it, and the tip for a player who can't enter yet.</summary>
public sealed record ShopPage(string Name, EFunctionType? Function, int Tip = 0)
{
    private static readonly Dictionary<ShopPageType, ShopPage> All = new()
    {
        [ShopPageType.COMMON_SHOP] = new("2034", EFunctionType.NormalShop, 120001),
        [ShopPageType.COMPETITION_SHOP] = new("2035", EFunctionType.Arena, 120020),
        [ShopPageType.BECOME_SHOP] = new("2058", EFunctionType.ComingLevel, 120022),
        [ShopPageType.GOD_ROAD_SHOP] = new("2061", EFunctionType.SupperRoad, 120021),
        [ShopPageType.VIP_SHOP] = new("2963", null),
        [ShopPageType.DEMON_TOWER_SHOP] = new("2067", EFunctionType.Pata, 120023),
        [ShopPageType.APVP_SHOP] = new("apvp_shop_title", EFunctionType.APVP, 120025),
        [ShopPageType.GUILD_SHOP] = new("guild_shop_title", EFunctionType.Society, 120029),
        [ShopPageType.GHOST_STONE_SHOP] = new("ghost_stone_shop_title", EFunctionType.GhostStoneShop, 120028),
        [ShopPageType.CRS_PVP_SHOP] = new("CrossServerPvp_32", EFunctionType.CRS_PVP, 120033),
        [ShopPageType.TREASURE_SHOP] = new("TreasureShop", EFunctionType.Treasure_Shop),
        [ShopPageType.SIEGE_SHOP] = new("borderlandswar_shopname", EFunctionType.SiegeBattle),
    };

    public static ShopPage? Find(int type) => All.GetValueOrDefault((ShopPageType)type);

    /// <summary>
    /// The VIP shop has no feature, so VIP level or a shown package with endSecs above zero opens
    /// it. The guild arm only catches players without a guild; the others fall to the last arm,
    /// where a page without a row or a feature is closed.
    /// </summary>
    public static bool IsOpen(int type) => (ShopPageType)type switch
    {
        ShopPageType.VIP_SHOP => NGlobal.MGame.Vip.VipLevel >= NGlobal.SysConfig.GetIntConfigValue("vip_shop_vipLv_limit")
            || NGlobal.MGame.VipShopPackage is { endSecs: > 0, isSyncShow: true },
        ShopPageType.GUILD_SHOP when NGlobal.MGame.playerInfo.GuildId <= 0 => false,
        _ => Find(type)?.Function is { } function && NGlobal.FunctionList.IsOpen(function),
    };

    /// <summary>Tells why a page can't be entered yet.</summary>
    public static void SayWhyClosed(int type)
    {
        const string siegeTip = "borderlandswar_shop";
        // The siege row has no tip number and would be silent below, so it comes first with its
        // own text and level.
        if ((ShopPageType)type == ShopPageType.SIEGE_SHOP)
            Views.Tip(siegeTip, NGlobal.FunctionList.FunctionLevelById((int)EFunctionType.SiegeBattle));
        else if (Find(type) is { Tip: > 0, Function: { } function } page)
            Views.Say(NGlobal.FunctionList.WhyClosed(function, page.Tip));
    }
}
