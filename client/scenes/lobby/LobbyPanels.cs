namespace Client.Scene;

/// <summary>All panels that the lobby can open, by the folder of their templates. Those without a template don't exist yet.</summary>
public static class LobbyPanels
{
    public const string Folder = "UI/Lobby/";
    public const string ScriptFolder = "UI/Lobby/Lua/";

    /// <summary>Loaded with the scene.</summary>
    public static readonly string[] AtStart = [.. In(Folder, "UILobbyPlayer UILobbyMenu UILobbyMap UIProfit UILevelMap UIPVPPanel"), .. In(ScriptFolder, "UILuaChat UILuaBriefChat")];

    /// <summary>Loaded when they are first opened.</summary>
    public static readonly string[] Later =
    [
        .. In(Folder, """
            UIStuffPackage UILevelInfo UIPlayerLevelUp UIAddExp UIConsumePackage UICardPackage UICardInfo UICardDetail UIOneEquipItem UISoldPanel
            UIBuyExp UIDetailsinformation UIComposePanel UIEquipment UISelectActor UIOnLineTeam UIOnLine UIOnLineSelectRoom UIMession UIGetHeroWay
            UIRaidsPanel UIFindSmallGamePanel UICardQualityUp UITreasureSubPartUp UIMailReceive UIGetNewActor UIGetNewShenShou UILottoGame
            UIBecomeLevel UIOnLineBecomeLevel UIGetLottoAwards UIQualityUp UIStarUp UIShenShouStarUp UIShop UIBuyItemPanel UISellAllItemPanel
            UIRMBChangeGold UIRankingUp UITrial UIStarBoxPanel UIPlayerSetting UISignIn UIChangeIconBg UICommonRule UIServerList UIDifficultySelect
            UITapBirdPanel UITalentPropDetail UIIntroHelper UIPreviousFunction UICeremony UICeremonyEndReward UIWorldTime UIUseItem
            UIChangeShenShouStone UILobbyNotice UIAncientProfit UIGetNewActorSkin
            """),
        .. In("UI/Login/", "UINoticeUpdate"),
        .. In(ScriptFolder, """
            UIPlayerInfoPanel UILuaQuickItem UILuaVIPPanel UILuaMail UILuaRankingList UILuaTargetList UILuaLobbyMainPVPPanel UILobbyMergePanel
            UILuaChangeIcon UIGuildList UILuaCloister UILuaCloisterInfo UILuaMainGuildMember UILuaInstanceZonesPanel UILuaInstanceZonesRewardInfoPanel
            UIGuildMemberList UILuaGuildManager UILuaApplyGuid UILuaGuildLog UILuaMemberManager MemberInfo UILuaCreateGuild UIGuildMercenary
            UIDonateGetRewards UIDonateGetHealth UIGuildMemberMail UIGuildBuff UIGuildDonationExp UIEditNote UIShowMercenaryCardinfo
            UIMercenarySelectActor UILogMassagePanel UIGetGoldMessageBox UIOutputRankingList UIGainRedBagRankingList UIGuildWelfare UIGuildWorshipExp
            UIGuildWarPanel UIGuildWarNews UILuaGuildRingEventPanel UIRuneCheckup UILuaMainRune UILuaRunePut UILuaRuneInfo UILuaRuneCover
            UILuaRuneUnlockTips UILuaRuneFetterTips UIGetCheckupResult UILuaStrengthen Jq_AllMember UIUnGainHeroInfo UILuaCommonReward UILuaTalent
            UILuaTreasureSubPartsPanel UILuaTreasureGroupPanel UILuaTreasureInfo UILuaTreasureItemBreakDownPanel UILuaTalentConditionInfo
            UILuaTalentAddPointInfo UILuaTalentQualityUpInfo UILuaTalentQuick UILuaTalentQuickHint UILuaTalentUp UILuaTreasureUp
            UICompetitionRankAwards UILuaAutoJungling UIJunglingSelectActor UILuaOnLinePVP UILuaFairPVP UILuaSelectActorPVP UILuaLevelMapBoxShow
            UILuaPata UISkipLayerDemonTower UIDemonTowerRankAwards UILuaGodRoad UIFirstPurchases UIAddUpPutchaseGetHero UIFirstEnterEightDays
            UIAllActivityPanel UILuaDayPurchaseBoxShow UITimerGetHero UITimerGetHero2 UITimerGetHeroSocRanking UILimitTimeLottoRewards
            UIShowLottoAwards UILuaCeremonyWeek UILuaOldPlayerBack UILuaWishingWell UILuaAPVPSelectActor UILuaAPVPPanel UILuaAPVPProfit
            UILuaWeaponUpPanel UILuaShenShouUpPanel UILuaWeaponAwakePreviewPanel UILuaExchangeOfAwakeTicketPanel UILuaExchangeItemPanel
            UILuaCodeplexPanel UILuaChangeLanguage UIMainWeapon UILuaChestPanel UILuaUseItemNumPanel UIGrowthPlan UIGrowingFundsPanel UILuaItemFrom
            UIInvitePanel UIFBFriendList UICommomActivityNotice UICardStance UIRibbonPanel UIHeroRibbonPanel UILuaVipWelfare UIRibbonPreviewPanel
            UICardRebornPanel UIShowRebornStuff UILuaShenShouPanel UIShenShouDetail UILuaTreasurePanel UILuaTreasurePropertyUp UILuaTreasureTalent
            ChangeNamePanel UIChristmasPanel UILuaCrossServerPVPPanel UILuaScoreGameFindPlayerPanel UILuaScoreGameBuyChallengeTimesPanel
            UICrossServerScoreRaidProfit UILuaBuffGet UILuaScoreGameDailyRewardsPanel UILuaScoreGameRankingListPanel UIMasterPVPChallengePanel
            UILuaCrossServerBetPanel UIMasterPvpInvitationStatus UILuaMasterGameRankingListPanel UIMasterPVPReviewPanel
            UILuaCrossServerBetSelectorPanel UILuaCrossServerBetSelectorTopPanel UILuaCrossServerBetSelectorBetPanel UILuaChatPlayerInfoPanel
            UIBecomeOnlineAwards UILuaInviteFriendsList UILuaChatPrivate UILuaFriendsPanel UILuaGiveAndAskForGiftPanel UILuaWishingPanel
            UILuaWishingFriendPanel UILuaWishingOpenBoxPanel UILuaWishingBoxShareTo UILuaLobbyMailAndNotice UILuaMagicLeapPanel UILuaStormLandPanel
            UILuaStormLandMarketPanel UILuaStormLandBuildPanel UILuaStormLandTimeSpeedUpPanel UILuaStormLandCastleHeartPanel UIQyarryAndForestHouse
            UIStormLandStuffPackage UILuaBuildingLevelUp UILuaGuildFoundationReward UILuaExploreDragon UILuaMession_StormLand
            UILuaStormLandTimeSkinRewardGift UILuaAncientPracticeField UILuaAncientCheckPoint UILuaAncientReward UILuaAncientSweep
            UILuaAncienthShowEnemyAndRank UILuaAncientSelectActor UILuaTessopRemainsPanel UILuaTessopRemainsCheckLevel UILuaSkinActivity
            UILuaRemainsSelectActorGuaJi UILuaRemainsSelectActorExplore UILuaMoreChangePanel UIActorSkinPreviewPanel
            """),
    ];

    public static string NameOf(string address) => address[(address.LastIndexOf('/') + 1)..];

    private static string[] In(string folder, string names) =>
        [.. names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(name => folder + name)];
}
