/*
 * Describes the lobby's panels in one table and finds them by name. Each row gives an address,
 * from which LobbyPanel cuts the name, and what stays in sight, with further properties only where
 * they differ from the defaults. When the class is first used, All is filled, then Home is made,
 * and then ByName is built from both together with Elsewhere. From then on Of answers from that
 * dictionary. The table is the place to add or change a panel; the dictionary follows from it.
 */
using static Client.Scene.LobbyFrame;

namespace Client.Scene;

/// <summary>All panels that the lobby can open, by subject.</summary>
public static partial class LobbyPanels
{
    /// <summary>
    /// A row without a frame means Nothing, so its panel covers header, menu and chat. The frames
    /// are flags and can be joined: UIOnLine keeps header and chat but not the menu. The headings
    /// only help the reader, as the lookup doesn't depend on the order of rows. The folder plays no
    /// part in the name either, so UINoticeUpdate is found like the others although it lies under
    /// "UI/Login/". For the same reason two panels may not share a last part, even in different
    /// folders. The field is read-only but the array's elements aren't, and a row replaced later
    /// wouldn't reach ByName.
    /// </summary>
    public static readonly LobbyPanel[] All =
    [
        // The lobby itself
        new("UI/Lobby/UILobbyMap", Header | Menu) { AtStart = true },
        new("UI/Lobby/UILobbyPlayer") { AtStart = true },
        new("UI/Lobby/UILobbyMenu") { AtStart = true },

        // The player
        new("UI/Lobby/Lua/UIPlayerInfoPanel", AsIs),
        new("UI/Lobby/UIPlayerSetting", AsIs),
        new("UI/Lobby/Lua/UILuaChangeIcon", AsIs),
        new("UI/Lobby/UIChangeIconBg", AsIs),
        new("UI/Lobby/UIPlayerLevelUp", AsIs) { IsResult = true },

        // News
        new("UI/Lobby/Lua/UILuaLobbyMailAndNotice", Header),
        new("UI/Lobby/UIMailReceive", AsIs),
        new("UI/Lobby/UILobbyNotice", Header),
        new("UI/Login/UINoticeUpdate", Header),
        new("UI/Lobby/UICommonRule", AsIs),
        new("UI/Lobby/Lua/UILuaRankingList", Header),

        // Chat and friends
        new("UI/Lobby/Lua/UILuaChat") { AtStart = true },
        new("UI/Lobby/Lua/UILuaBriefChat") { AtStart = true, Side = EViewAnchorSide.EAS_BOTTOM },
        new("UI/Lobby/Lua/UILuaChatPlayerInfoPanel", AsIs),
        new("UI/Lobby/Lua/UILuaFriendsPanel", Header),
        new("UI/Lobby/Lua/UILuaGiveAndAskForGiftPanel", AsIs),
        new("UI/Lobby/Lua/UILuaInviteFriendsList"),
        new("UI/Lobby/Lua/UIInvitePanel", Header),
        new("UI/Lobby/Lua/UIFBFriendList", AsIs),

        // Things
        new("UI/Lobby/UIStuffPackage", Header | Menu) { IsTab = true },
        new("UI/Lobby/UISoldPanel", AsIs),
        new("UI/Lobby/UISellAllItemPanel", AsIs),
        new("UI/Lobby/UIDetailsinformation", AsIs),
        new("UI/Lobby/UIComposePanel", AsIs),
        new("UI/Lobby/Lua/UILuaItemFrom", AsIs),
        new("UI/Lobby/Lua/UILuaChestPanel", AsIs),
        new("UI/Lobby/Lua/UILuaCommonReward", AsIs) { IsResult = true },

        // Heroes
        new("UI/Lobby/UICardPackage", Header | Menu) { IsTab = true, IntroPage = EPageType.CardPackage },
        new("UI/Lobby/UICardInfo") { IntroPage = EPageType.CardInfo },
        new("UI/Lobby/UIEquipment", AsIs) { IntroPage = EPageType.Equipment },
        new("UI/Lobby/UIAddExp", AsIs) { IntroPage = EPageType.AddExp },
        new("UI/Lobby/UIConsumePackage", Header | Menu) { IsTab = true, IntroPage = EPageType.ConsumePackage },
        new("UI/Lobby/UIQualityUp", AsIs) { IntroPage = EPageType.QualityUp },
        new("UI/Lobby/UICardQualityUp", AsIs),
        new("UI/Lobby/UIStarUp"),
        new("UI/Lobby/UIGetHeroWay", AsIs),
        new("UI/Lobby/UIGetNewActor") { IsResult = true, IntroPage = EPageType.GetNewActor },
        new("UI/Lobby/UIGetNewActorSkin") { IsResult = true },
        new("UI/Lobby/Lua/UIActorSkinPreviewPanel"),
        new("UI/Lobby/UIHeroBonds", AsIs),
        new("UI/Lobby/UIHeroHabits", AsIs),
        new("UI/Lobby/Lua/UICardStance"),
        new("UI/Lobby/Lua/UICardRebornPanel", Header) { IntroPage = EPageType.Reborn },
        new("UI/Lobby/Lua/UIShowRebornStuff", AsIs) { IsResult = true },

        // Weapons
        new("UI/Lobby/Lua/UIMainWeapon", Header) { IntroPage = EPageType.Weapon },
        new("UI/Lobby/Lua/UILuaWeaponAwakePreviewPanel"),
        new("UI/Lobby/Lua/UILuaExchangeOfAwakeTicketPanel"),

        // Runes
        new("UI/Lobby/Lua/UILuaMainRune", Header) { Gate = new(EFunctionType.Rune, 120017), IntroPage = EPageType.Rune },
        new("UI/Lobby/Lua/UILuaRunePut"),
        new("UI/Lobby/Lua/UILuaRuneInfo"),
        new("UI/Lobby/Lua/UILuaRuneCover"),
        new("UI/Lobby/Lua/UILuaRuneUnlockTips"),
        new("UI/Lobby/Lua/UILuaRuneFetterTips", AsIs),
        new("UI/Lobby/Lua/UIRuneCheckup", Header),
        new("UI/Lobby/Lua/UIGetCheckupResult") { IsResult = true },

        // Talents
        new("UI/Lobby/Lua/UILuaTalent", Header | Menu) { IsTab = true, Gate = new(EFunctionType.Talent, 120014), IntroPage = EPageType.Talent },
        new("UI/Lobby/UITalentPropDetail", AsIs),

        // Treasures
        new("UI/Lobby/Lua/UILuaTreasurePanel") { IsTab = true, Gate = new(EFunctionType.Treasure, 120032), IntroPage = EPageType.Treasure },
        new("UI/Lobby/Lua/UILuaTreasureInfo"),
        new("UI/Lobby/Lua/UILuaTreasureItemBreakDownPanel"),
        new("UI/Lobby/Lua/UILuaTreasurePropertyUp"),
        new("UI/Lobby/UITreasureSubPartUp"),

        // Guardian beasts
        new("UI/Lobby/Lua/UILuaShenShouPanel") { IsTab = true, IntroPage = EPageType.ShenShou },
        new("UI/Lobby/Lua/UIShenShouDetail"),
        new("UI/Lobby/UIShenShouStarUp"),
        new("UI/Lobby/UIChangeShenShouStone"),
        new("UI/Lobby/UIGetNewShenShou") { IsResult = true, IntroPage = EPageType.GetNewShenShou },

        // Expeditions
        new("UI/Lobby/Lua/UILuaAutoJungling", Header | Menu) { IntroPage = EPageType.AutoJung },
        new("UI/Lobby/Lua/UIJunglingSelectActor", AsIs) { IntroPage = EPageType.AutoJungSelectActor },

        // Levels
        new("UI/Lobby/UILevelMap", Header) { AtStart = true, IntroPage = EPageType.PVE },
        new("UI/Lobby/UILevelInfo", Header) { IntroPage = EPageType.LevelInfo },
        new("UI/Lobby/Lua/UILuaStory", AsIs),
        new("UI/Lobby/UISelectActor", AsIs) { IntroPage = EPageType.SelectActor },
        new("UI/Lobby/UIProfit") { IsResult = true, AtStart = true, IntroPage = EPageType.Profit },
        new("UI/Lobby/UIStatisticData", AsIs) { IsResult = true },
        new("UI/Lobby/UIRaidsPanel", AsIs) { IsResult = true },
        new("UI/Lobby/UIStarBoxPanel", AsIs),
        new("UI/Lobby/Lua/UILuaLevelMapBoxShow", AsIs),
        new("UI/Lobby/UIFindSmallGamePanel", AsIs),
        new("UI/Lobby/UITapBirdPanel") { IsResult = true },

        // Trials and events
        new("UI/Lobby/UITrial", Header | Menu) { IntroPage = EPageType.Trail },
        new("UI/Lobby/UIDifficultySelect", AsIs) { IntroPage = EPageType.DifficultSelect },
        new("UI/Lobby/UIBecomeLevel", Header) { Gate = new(EFunctionType.ComingLevel, 120004), IntroPage = EPageType.Become },

        // Tower, god road, cloister
        new("UI/Lobby/Lua/UILuaPata", Header | Menu) { Gate = new(EFunctionType.Pata, 120011), IntroPage = EPageType.Pata },
        new("UI/Lobby/Lua/UIDemonTowerRankAwards", AsIs),
        new("UI/Lobby/Lua/UILuaGodRoad", Header | Menu) { IntroPage = EPageType.GoldRoad },
        new("UI/Lobby/Lua/UILuaCloister", Header | Menu) { Gate = new(EFunctionType.Coister, 120016), IntroPage = EPageType.Cloister },
        new("UI/Lobby/Lua/UILuaCloisterInfo", AsIs) { IntroPage = EPageType.ColisterInfo },

        // Ancient dungeon
        new("UI/Lobby/UIAncientProfit", AsIs) { IsResult = true },
        new("UI/Lobby/Lua/UILuaAncientCheckPoint") { IntroPage = EPageType.Ancient_ChooseLevel },

        // Remains
        new("UI/Lobby/Lua/UILuaTessopRemainsPanel") { IntroPage = EPageType.TessopRemainsPanel },
        new("UI/Lobby/Lua/UILuaTessopRemainsCheckLevel") { IntroPage = EPageType.TessopRemainsCheckLevel },
        new("UI/Lobby/Lua/UILuaRemainsSelectActorExplore", AsIs) { IntroPage = EPageType.RemainsSelectActorExplore },

        // Arenas
        new("UI/Lobby/UIPVPPanel", Header) { AtStart = true, Gate = new(EFunctionType.Arena, 120002), IntroPage = EPageType.PVP },
        new("UI/Lobby/Lua/UILuaLobbyMainPVPPanel", Header) { IntroPage = EPageType.UILuaLobbyMainPVPPanel },
        new("UI/Lobby/UIRankingUp") { IsResult = true },
        new("UI/Lobby/Lua/UICompetitionRankAwards"),
        new("UI/Lobby/Lua/UIAPVPRankAwards"),
        new("UI/Lobby/Lua/UILuaAPVPPanel", Header | Menu) { IntroPage = EPageType.APVP },
        new("UI/Lobby/Lua/UILuaAPVPProfit") { IsResult = true },
        new("UI/Lobby/Lua/UILuaOnLinePVP", Chat),
        new("UI/Lobby/Lua/UILuaFairPVP"),
        new("UI/Lobby/Lua/UILuaSelectActorPVP"),

        // Games across servers
        new("UI/Lobby/Lua/UILuaCrossServerPVPPanel", Header | Menu),

        // Rooms
        new("UI/Lobby/UIOnLine", Header | Chat),
        new("UI/Lobby/UIOnLineTeam", Chat),
        new("UI/Lobby/UIOnLineSelectRoom", Header | Chat),
        new("UI/Lobby/UIOnLineBecomeLevel", Header | Chat),
        new("UI/Lobby/Lua/UIBecomeOnlineAwards"),

        // Guild
        new("UI/Lobby/Lua/UIGuildList") { IntroPage = EPageType.GuildMain },
        new("UI/Lobby/Lua/UILuaCreateGuild"),
        new("UI/Lobby/Lua/UILuaMainGuildMember", Header | Chat) { IntroPage = EPageType.Guild },
        new("UI/Lobby/Lua/UIGuildMemberList"),
        new("UI/Lobby/Lua/UILuaGuildManager"),
        new("UI/Lobby/Lua/UILuaApplyGuid"),
        new("UI/Lobby/Lua/UILuaGuildLog"),
        new("UI/Lobby/Lua/UILuaMemberManager"),
        new("UI/Lobby/Lua/UIGuildMemberMail"),
        new("UI/Lobby/Lua/UIEditNote"),
        new("UI/Lobby/Lua/UILogMassagePanel", AsIs),
        new("UI/Lobby/Lua/UIGuildBuff") { IntroPage = EPageType.GuildBuff },
        new("UI/Lobby/Lua/UIGuildDonationExp", AsIs) { IntroPage = EPageType.GuildDonate },
        new("UI/Lobby/Lua/UIGuildWelfare", AsIs),
        new("UI/Lobby/Lua/UIGuildWorshipExp", AsIs) { IntroPage = EPageType.GuildBuffDonate },
        new("UI/Lobby/Lua/UIOutputRankingList", AsIs),
        new("UI/Lobby/Lua/UIGainRedBagRankingList", AsIs),
        new("UI/Lobby/Lua/UIGuildMercenary"),
        new("UI/Lobby/Lua/UIMercenarySelectActor"),
        new("UI/Lobby/Lua/UILuaInstanceZonesPanel") { IntroPage = EPageType.GuildLevel },
        new("UI/Lobby/Lua/UIGuildRankings"),
        new("UI/Lobby/Lua/UIGuildWarPanel", AsIs),
        new("UI/Lobby/Lua/UIGuildWarNews", AsIs),
        new("UI/Lobby/Lua/UILuaGuildRingEventPanel"),

        // Shops and wheels
        new("UI/Lobby/UIShop", Header) { Gate = new(EFunctionType.NormalShop, 120001) },
        new("UI/Lobby/UIBuyItemPanel", AsIs),
        new("UI/Lobby/UIRMBChangeGold", AsIs) { Gate = new(EFunctionType.BuyGold, 120007) },
        new("UI/Lobby/Lua/UILuaVIPPanel", AsIs),
        new("UI/Lobby/Lua/UILuaVipWelfare", Header),
        new("UI/Lobby/Lua/UIRibbonPanel"),
        new("UI/Lobby/Lua/UIHeroRibbonPanel"),
        new("UI/Lobby/Lua/UIRibbonPreviewPanel"),
        new("UI/Lobby/UILottoGame") { IntroPage = EPageType.Lotto },
        new("UI/Lobby/UIGetLottoAwards") { IsResult = true, IntroPage = EPageType.GetLottoAward },

        // Tasks and events
        new("UI/Lobby/UIMession", Header | Menu) { IsTab = true, IntroPage = EPageType.Task },
        new("UI/Lobby/Lua/UILuaRecommendTask", Header),
        new("UI/Lobby/Lua/UILuaTargetList", Header),
        new("UI/Lobby/Lua/UILuaStrengthen", AsIs),
        new("UI/Lobby/UISignIn", Header) { Gate = new(EFunctionType.SignIn, 120018), IntroPage = EPageType.Sign },
        new("UI/Lobby/Lua/UIAllActivityPanel", Header),
        new("UI/Lobby/Lua/UILuaCeremonyWeek", Header),
        new("UI/Lobby/Lua/UILuaOldPlayerBack", Header),
        new("UI/Lobby/Lua/UILuaWishingWell", Header),
        new("UI/Lobby/Lua/UILuaWishingPanel", Header | Chat),
        new("UI/Lobby/Lua/UITimerGetHero", Header),
        new("UI/Lobby/Lua/UITimerGetHero2", Header),
        new("UI/Lobby/Lua/UITimerGetHeroSocRanking", AsIs),
        new("UI/Lobby/Lua/UIFirstPurchases", Header),
        new("UI/Lobby/Lua/UIAddUpPutchaseGetHero", Header),
        new("UI/Lobby/Lua/UIGrowthPlan", Header),
        new("UI/Lobby/Lua/UIGrowingFundsPanel", Header),
        new("UI/Lobby/Lua/UILuaSkinActivity", Header),

        .. Others(),
    ];

    /// <summary>The lobby itself, with no panel open. It has a record on the player's way, but no template.</summary>
    private static readonly LobbyPanel Home = new(NViewContainerBase.HomeView, Header | Menu | Chat) { IntroPage = EPageType.HomePage };

    /// <summary>
    /// This must stay below All and Home. Static fields are set in the order of the text, so
    /// further up it would meet null in their place and fail. ToDictionary throws on a second panel
    /// of the same name, for instance "UI/Lobby/UIShop" beside "UI/Lobby/Lua/UIShop". As that
    /// happens while the class is being initialised, one doubled row makes the whole class
    /// unusable, not just that panel. Panels from Elsewhere have no folder in their address:
    /// LastIndexOf gives -1, the cut starts at 0, and the whole address is the name.
    /// </summary>
    private static readonly Dictionary<string, LobbyPanel> ByName = All.Concat(Elsewhere()).Append(Home).ToDictionary(panel => panel.Name);

    /// <summary>
    /// Null is answered here because the dictionary itself would throw on a null key. An unknown
    /// name gives null as well, which includes panels that only a script has registered, so callers
    /// must be ready for it. The name is expected without its folder and with exact capitals:
    /// "UIShop" finds the shop with its header and gate, "UI/Lobby/UIShop" finds nothing. The name
    /// of the home view gives Home, which isn't in All. Each call for a name returns the same
    /// shared record, not a copy.
    /// </summary>
    public static LobbyPanel? Of(string? name) => name is null ? null : ByName.GetValueOrDefault(name);
}
