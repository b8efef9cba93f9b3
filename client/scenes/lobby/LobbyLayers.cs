/*
 * Holds four sets of panel names that say which of the lobby's header, menu and line of chat stay
 * when a panel opens. The sets are independent, and a name may stand in several: PHomePage is in
 * Player, Menu and ChatBrief and so keeps all three, while UILobbyMap is missing from ChatBrief
 * and keeps only header and menu. NoMove is of another kind, as it leaves things as they were
 * instead of naming what shows. Each instance builds its own sets, and they can be changed
 * afterwards, so a name that is added to one instance isn't known to another.
 */
namespace Client.Scene;

/// <summary>
/// Which panels leave the lobby's lasting ones in sight. A panel in no list covers all of them.
/// Scripts may add panels of their own.
/// </summary>
internal sealed class LobbyLayers
{
    /// <summary>The header stays above these.</summary>
    public HashSet<string> Player { get; } = Names("""
        UILobbyMap PHomePage UICardPackage UIStuffPackage UIConsumePackage UIMession UIMessionDay UIOnLine UIPVPPanel UIShop UILuaTargetList
        UILevelInfo UIOnLineSelectRoom UIBecomeLevel UIOnLineBecomeLevel UILevelMap UITrial UICardDetail UILuaRankingList UILuaLobbyMailAndNotice
        UINoticeUpdate UILobbyNotice UILuaMail UISignIn UILuaGodRoad UILuaPata UIRuneCheckup UILuaCloister UILuaTalent UILuaAutoJungling
        UIFirstEnterEightDays UIFirstPurchases UIAddUpPutchaseGetHero UIOneEquipItem UICeremony UILuaCeremonyWeek UILuaOldPlayerBack
        UIAllActivityPanel UILuaMainRune UILuaWishingWell UILuaAPVPPanel UITimerGetHero UITimerGetHero2 UILuaMainGuildMember UIMainWeapon UIGrowthPlan
        UIGrowingFundsPanel UILuaVipWelfare UICardRebornPanel UIInvitePanel UILuaTreasureTalent UILuaCrossServerPVPPanel UILuaScoreGameFindPlayerPanel
        UILuaScoreGameRankingListPanel UIMasterPVPChallengePanel UILuaCrossServerBetPanel UILuaMasterGameRankingListPanel UIMasterPVPReviewPanel
        UILuaFriendsPanel UILuaWishingPanel UILuaWishingFriendPanel UILuaWishingOpenBoxPanel UILuaStormLandPanel UILuaStormLandCastlePanel
        UILuaStormLandBuildPanel UILuaStormLandTimeSpeedUpPanel UILuaStormLandCastleHeartPanel UIQyarryAndForestHouse UILuaStormLandTimeSkinRewardGift
        UILuaLobbyMainPVPPanel UILobbyMergePanel UILuaSkinActivity
        """);

    /// <summary>Header, menu and chat stay as they are under these small ones.</summary>
    public HashSet<string> NoMove { get; } = Names("""
        UISellAllItemPanel UILuaPlayerInfoPanel UIDifficultySelect UIEquipment UIRaidsPanel UIFindSmallGamePanel UIAddExp UIRMBChangeGold UIGetHeroWay
        UIDetailsinformation UIComposePanel UIStarBoxPanel UIMailReceive UIBuyItemPanel UIPlayerLevelUp UILuaBuildingLevelUp UILuaExploreDragon
        UIAncientProfit UILuaAncientSelectActor UILuaRemainsSelectActorGuaJi UILuaRemainsSelectActorExplore UIQualityUp UICardQualityUp UISoldPanel
        UIPlayerSetting UILuaVIPPanel UILuaChangeIcon UIChangeIconBg UILuaCommonReward UILuaLevelMapBoxShow UILuaTalentAddPointInfo
        UILuaTalentConditionInfo UILuaTalentQualityUpInfo UILuaTalentQuick UILuaTalentQuickHint UITalentPropDetail UIDemonTowerRankAwards
        UILuaDayPurchaseBoxShow UIPreviousFunction UIJunglingSelectActor UICeremonyEndReward UIIntroHelper UIPlayerInfoPanel UIBuyExp UISelectActor
        UILuaCloisterInfo UIOnLineTeam UILuaStrengthen UIWorldTime UILuaQuickItem UITimerGetHeroSocRanking UILuaRuneFetterTips UICommonRule
        UILimitTimeLottoRewards UIUseItem UILuaChangeLanguage UIOutputRankingList UIGuildWorshipExp UIGuildDonationExp UILogMassagePanel
        UIGuildWelfare UILuaWeaponUpPanel UILuaShenShouUpPanel UIGainRedBagRankingList UILuaChestPanel UIGuildWarPanel UIGuildWarNews
        UIShowRebornStuff UIFBFriendList UICommomActivityNotice UILuaScoreGameBuyChallengeTimesPanel UILuaBuffGet UILuaScoreGameDailyRewardsPanel
        UILuaScoreGameRankingListPanel UILuaUseItemNumPanel UIMasterPvpInvitationStatus UILuaCrossServerBetSelectorPanel
        UILuaCrossServerBetSelectorBetPanel UILuaCrossServerBetSelectorTopPanel UILuaChatPlayerInfoPanel UILuaGiveAndAskForGiftPanel
        UILuaWishingBoxShareTo UILuaItemFrom
        """);

    /// <summary>The menu stays above these.</summary>
    public HashSet<string> Menu { get; } = Names("""
        UILobbyMap PHomePage UICardPackage UIStuffPackage UIConsumePackage UIMession UIMessionDay UITrial UILuaGodRoad UILuaPata UILuaCloister
        UILuaTalent UILuaAutoJungling UILuaAPVPPanel UILuaTreasureTalent UILobbyMergePanel UILuaCrossServerPVPPanel
        """);

    /// <summary>The line of chat stays above these.</summary>
    public HashSet<string> ChatBrief { get; } = Names("""
        PHomePage UIOnLine UIOnLineSelectRoom UIOnLineTeam UIOnLineBecomeLevel UILuaMainGuildMember UILuaOnLinePVP UILuaWishingPanel
        UILuaStormLandPanel
        """);

    /// <summary>
    /// A null separator splits at white space of any kind, line breaks included, so the lists may
    /// be wrapped freely. Without RemoveEmptyEntries, a double space or an empty line would put an
    /// empty name into the set. "PHomePage UIOnLine", a line break and "UIOnLineTeam" give three
    /// names. A name written twice in one list counts once, without an error. The comparison is
    /// exact, capitals included: a name that is misspelt here isn't reported, its panel is simply
    /// not found in the set and is treated like one that was never listed.
    /// </summary>
    private static HashSet<string> Names(string names) => [.. names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];
}
