/*
 * Supplies two further groups of panels to the lobby's table. Others is spread into All and so
 * counts as part of the lobby's own panels, while Elsewhere goes only into the lookup by name, so
 * going through All doesn't meet it. Both are methods and not static fields, because the order in
 * which static fields of a partial class are set across its files isn't fixed; a method can be
 * called whenever the table is built. A name may occur just once over both groups and the rest of
 * the table.
 */
using static Client.Scene.LobbyFrame;

namespace Client.Scene;

/// <summary>Panels that this content has no templates for. Other content may bring them, and its scripts and tutorials know them by these names.</summary>
public static partial class LobbyPanels
{
    /// <summary>
    /// Both end in a slash because Of puts the name directly behind them: Native and "UICardDetail"
    /// give "UI/Lobby/UICardDetail".
    /// </summary>
    private const string Native = "UI/Lobby/", Script = "UI/Lobby/Lua/";

    /// <summary>They show in the lobby if scripts register them, or belong to other scenes.</summary>
    private static LobbyPanel[] Elsewhere() =>
    [
        new("UIMessionDay", Header | Menu) { IsTab = true, IntroPage = EPageType.TaskDay },
        new("UIAnylizeData") { IntroPage = EPageType.UIAnylizeData },
        new("UILuaPlayerInfoPanel", AsIs),
        new("UILuaStormLandCastlePanel", Header),
    ];

    /// <summary>
    /// A panel that needs more than a folder and a frame, such as a page of the tutorial, has a row
    /// of its own. The others are gathered by folder and frame through Of, which leaves everything
    /// else at its default: no gate, no page, not loaded at the start, anchored in the centre. To
    /// give one of those a page, take its name out of the group and write a row. Leaving it in both
    /// places would produce the same name twice, which the lookup by name doesn't accept.
    /// </summary>
    private static LobbyPanel[] Others() =>
    [
        new("UI/Lobby/Lua/UILuaMail", Header) { IntroPage = EPageType.Mail },
        new("UI/Lobby/Lua/UILuaTalentAddPointInfo", AsIs) { IntroPage = EPageType.Talent_AddPoint },
        new("UI/Lobby/Lua/UILuaTreasureTalent", Header | Menu) { IntroPage = EPageType.TreasureTalent },
        new("UI/Lobby/Lua/ChangeNamePanel") { IntroPage = EPageType.ChangeName },
        new("UI/Lobby/Lua/UILuaStormLandPanel", Header | Chat) { IntroPage = EPageType.StormLand },
        new("UI/Lobby/Lua/UILuaStormLandBuildPanel", Header) { IntroPage = EPageType.StormLand_Build },
        new("UI/Lobby/Lua/UILuaStormLandCastleHeartPanel", Header) { IntroPage = EPageType.StormLand_CastleProperty },
        new("UI/Lobby/Lua/UIQyarryAndForestHouse", Header) { IntroPage = EPageType.StormLand_Produce },
        new("UI/Lobby/Lua/UILuaStormLandMarketPanel") { IntroPage = EPageType.StormLand_Explore },
        new("UI/Lobby/Lua/UILuaAncientPracticeField") { IntroPage = EPageType.Ancient_Lobby },
        new("UI/Lobby/Lua/UILuaAncientSelectActor", AsIs) { IntroPage = EPageType.Ancient_SelectActor },
        new("UI/Lobby/Lua/UILuaAncienthShowEnemyAndRank") { IntroPage = EPageType.Ancient_LookEnemy },
        new("UI/Lobby/Lua/UILobbyMergePanel", Header | Menu),
        new("UI/Lobby/Lua/UILuaScoreGameRankingListPanel", Header | AsIs),
        .. Of(Native, Header, "UICardDetail UICeremony UIOneEquipItem"),
        .. Of(Native, AsIs, "UIBuyExp UICeremonyEndReward UIIntroHelper UIPreviousFunction UIUseItem UIWorldTime"),
        .. Of(Native, Nothing, "UIServerList"),
        .. Of(Script, Header, """
            UIFirstEnterEightDays UILuaCrossServerBetPanel UILuaMasterGameRankingListPanel UILuaScoreGameFindPlayerPanel UILuaStormLandTimeSkinRewardGift
            UILuaStormLandTimeSpeedUpPanel UILuaWishingFriendPanel UILuaWishingOpenBoxPanel UIMasterPVPChallengePanel UIMasterPVPReviewPanel
            """),
        .. Of(Script, AsIs, """
            UICommomActivityNotice UILimitTimeLottoRewards UILuaBuffGet UILuaBuildingLevelUp UILuaChangeLanguage UILuaCrossServerBetSelectorBetPanel
            UILuaCrossServerBetSelectorPanel UILuaCrossServerBetSelectorTopPanel UILuaDayPurchaseBoxShow UILuaExploreDragon UILuaQuickItem
            UILuaRemainsSelectActorGuaJi UILuaScoreGameBuyChallengeTimesPanel UILuaScoreGameDailyRewardsPanel UILuaShenShouUpPanel UILuaTalentConditionInfo
            UILuaTalentQualityUpInfo UILuaTalentQuick UILuaTalentQuickHint UILuaUseItemNumPanel UILuaWeaponUpPanel UILuaWishingBoxShareTo
            UIMasterPvpInvitationStatus
            """),
        .. Of(Script, Nothing, """
            Jq_AllMember MemberInfo UIChristmasPanel UICrossServerScoreRaidProfit UIDonateGetHealth UIDonateGetRewards UIGetGoldMessageBox UILuaAPVPSelectActor
            UILuaAncientReward UILuaAncientSweep UILuaChatPrivate UILuaCodeplexPanel UILuaExchangeItemPanel UILuaGuildFoundationReward
            UILuaInstanceZonesRewardInfoPanel UILuaMagicLeapPanel UILuaMession_StormLand UILuaMoreChangePanel UILuaTalentUp UILuaTreasureGroupPanel
            UILuaTreasureSubPartsPanel UILuaTreasureUp UIShowLottoAwards UIShowMercenaryCardinfo UISkipLayerDemonTower UIStormLandStuffPackage UIUnGainHeroInfo
            """),
    ];

    /// <summary>
    /// Makes one panel for each name, with the same folder and frame. Names are parted by any white
    /// space, so a group may run over several lines. Nothing is created until the result is gone
    /// through, which the spread in Others does once. The overload with a single name is something
    /// else: it looks a finished panel up.
    /// </summary>
    private static IEnumerable<LobbyPanel> Of(string folder, LobbyFrame shows, string names) =>
        names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(name => new LobbyPanel(folder + name, shows));
}
