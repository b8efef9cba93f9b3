using static Protocol.ShopPageType;

namespace Client.Features;

/// <summary>The title of a page of the shop, and the thing that brings it new goods.</summary>
/// <param name="Change">The key of that thing's id in the configuration.</param>
/// <param name="Question">The key of the question whether to use one.</param>
public sealed record ShopPageLook(string Sprite, int Width, int Height, int Y, Color Tint, string Change = "", string Question = "")
{
    private static readonly Dictionary<ShopPageType, ShopPageLook> All = new()
    {
        [COMMON_SHOP] = new("sdbg01", 150, 33, 316, new(122, 66, 49), "commomShopId", "commonShop_upDate"),
        [COMPETITION_SHOP] = new("sdbg03", 250, 39, 316, new(225, 142, 0), "competitiomShopId", "competitionShop_upDate"),
        [BECOME_SHOP] = new("sdbg05", 185, 75, 316, new(100, 65, 191), "becomeShopId", "becomeShop_upDate"),
        [GOD_ROAD_SHOP] = new("csbg017", 325, 68, 320, new(154, 69, 69), "godroadShopId", "godroadShop_upDate"),
        [VIP_SHOP] = new("sdbg02", 150, 33, 316, new(73, 110, 202)),
        [DEMON_TOWER_SHOP] = new("ptbg011", 325, 70, 322, new(111, 62, 62), "pataShopId", "pataShop_upDate"),
        [APVP_SHOP] = new("sdbg04", 280, 91, 322, new(204, 135, 154), "apvpShopId", "apvpShop_upDate"),
        [GUILD_SHOP] = new("sdbg06", 316, 76, 308, new(163, 179, 255), "guildShopId", "guildShop_upDate"),
        [GHOST_STONE_SHOP] = new("sdbg07", 216, 76, 318, new(221, 133, 107), "ghostStoneShopId", "ghostStoneShop_upDate"),
        [CRS_PVP_SHOP] = new("sdbg09", 150, 33, 316, new(73, 143, 255), "", "CrossServerPvp_76"),
        [TREASURE_SHOP] = new("sdbg08", 180, 40, 318, new(200, 160, 140), "treasureShopId", "TreasureItemShop_upDate"),
        [SIEGE_SHOP] = new("sdbg09", 150, 33, 316, new(73, 143, 255)),
    };

    /// <summary>0 for pages that only money changes.</summary>
    public int ChangeItem => Change.Length > 0 ? NGlobal.SysConfig.GetIntConfigValue(Change) : Question.Length > 0 ? 888050 : 0;

    public static ShopPageLook Of(ShopPageType page) => All.GetValueOrDefault(page) ?? All[COMMON_SHOP];
}
