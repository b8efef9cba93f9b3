using static Protocol.CommonAwardType;
using static Protocol.ShopPageType;

namespace Client.Features;

/// <summary>What each page of the shop is paid in.</summary>
/// <param name="Held">How much the player has.</param>
/// <param name="Lack">The text for too little; gold and diamonds can be got, so they ask instead.</param>
internal sealed record ShopMoney(ShopPageType Page, CommonAwardType Type, Func<PlayerInfo, int> Held, string Lack = "")
{
    private static readonly ShopMoney[] All =
    [
        new(COMMON_SHOP, GOLD, player => player.Gold),
        new(VIP_SHOP, RMB, player => player.Rmb),
        new(COMPETITION_SHOP, ARENA_CURRENCY, player => player.CompetitionGold, "2026"),
        new(BECOME_SHOP, BECOME_CURRENCY, player => player.BecomeGold, "2059"),
        new(GOD_ROAD_SHOP, REMOTE_CURRENCY, player => player.GodGold, "2062"),
        new(DEMON_TOWER_SHOP, DEMON_TOWER_CURRENCY, player => player.DemonTowerGold, "2068"),
        new(APVP_SHOP, APVP_CURRENCY, player => player.ApvpGold, "apvpGold_not"),
        new(GUILD_SHOP, GUILD_CURRENCY, player => player.GuildGold, "currency_no_enough"),
        new(GHOST_STONE_SHOP, GHOST_CURRENCY, player => player.GhostGold, "ghostGold_not"),
        new(TREASURE_SHOP, TREASURE_CURRENCY, player => player.TreasureGold, "TreasureShop_Condition3"),
        new(CRS_PVP_SHOP, CSPVP_GOLD_CURRENCY, player => player.CrossCornGold, "CrossServerPvp_65"),
        new(SIEGE_SHOP, PRIMITIVE_CURRENCY, player => player.PrimitiveGold, "CrossServerPvp_65"),
    ];

    public static ShopMoney? Of(ShopPageType page) => Array.Find(All, money => money.Page == page);

    public static ShopMoney? Of(CommonAwardType type) => Array.Find(All, money => money.Type == type);

    /// <summary>What the panel's purse shows.</summary>
    public NIntent Purse() => NIntent.With(("_shopAwardType", Type), ("_shopAwardPrice", Held(NGlobal.MGame.playerInfo)));
}
