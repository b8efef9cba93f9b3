/*
 * Turns the name of the topmost panel into a number by looking it up in a fixed dictionary.
 * Without a view container, or with a panel that isn't listed, the lookup gives 0, which no entry
 * uses, so 0 can't be mistaken for a listed panel.
 */
namespace Client.Features;

/// <summary>The panels that steps can wait for, by their numbers in the table.</summary>
internal static class IntroPages
{
    /// <summary>
    /// The keys must equal what TopViewName returns, letter for letter, odd spellings included:
    /// UIQyarryAndForestHouse is spelled the same way in NContainerLobby, and a key changed here
    /// alone would make its panel yield 0. With UIEquipment on top the result is 12. The numbers
    /// have gaps at 9, 20 and 53, so they can't be derived from the position in the list. A
    /// repeated key would silently replace the earlier number.
    /// </summary>
    private static readonly Dictionary<string, int> m_pageMap = new()
    {
        ["UILottoGame"] = 1, ["UIMession"] = 2, ["PHomePage"] = 3, ["UILuaMail"] = 4, ["UILevelMap"] = 5, ["UILevelInfo"] = 6, ["UISelectActor"] = 7,
        ["UIProfit"] = 8, ["UICardPackage"] = 10, ["UICardInfo"] = 11, ["UIEquipment"] = 12, ["UIGetLottoAwards"] = 13, ["UIGetNewActor"] = 14,
        ["UIMessionDay"] = 15, ["UIConsumePackage"] = 16, ["UIAddExp"] = 17, ["UIPVPPanel"] = 18, ["UISignIn"] = 19, ["UIBecomeLevel"] = 21,
        ["UITrial"] = 22, ["UIDifficultySelect"] = 23, ["UILuaPata"] = 24, ["UILuaGodRoad"] = 25, ["UIQualityUp"] = 26, ["UILuaCloister"] = 27,
        ["UILuaCloisterInfo"] = 28, ["UILuaAutoJungling"] = 29, ["UIJunglingSelectActor"] = 30, ["UILuaMainRune"] = 31, ["UILuaTalent"] = 32,
        ["UILuaTalentAddPointInfo"] = 33, ["UIGuildList"] = 34, ["UILuaAPVPPanel"] = 35, ["UIMainWeapon"] = 36, ["UILuaMainGuildMember"] = 37,
        ["UIGuildDonationExp"] = 38, ["UILuaInstanceZonesPanel"] = 39, ["UIGuildBuff"] = 40, ["UIGuildWorshipExp"] = 41, ["UICardRebornPanel"] = 42,
        ["UILuaTreasurePanel"] = 43, ["UILuaTreasureTalent"] = 44, ["UIGetNewShenShou"] = 45, ["UILuaShenShouPanel"] = 46, ["ChangeNamePanel"] = 47,
        ["UILuaStormLandPanel"] = 48, ["UILuaStormLandBuildPanel"] = 49, ["UILuaStormLandCastleHeartPanel"] = 50, ["UIQyarryAndForestHouse"] = 51,
        ["UILuaStormLandMarketPanel"] = 52, ["UILuaAncientPracticeField"] = 54, ["UILuaAncientCheckPoint"] = 55, ["UILuaAncientSelectActor"] = 56,
        ["UILuaAncienthShowEnemyAndRank"] = 57, ["UIAnylizeData"] = 58, ["UILuaLobbyMainPVPPanel"] = 59, ["UILuaTessopRemainsPanel"] = 60,
        ["UILuaTessopRemainsCheckLevel"] = 61, ["UILuaRemainsSelectActorExplore"] = 62,
    };

    /// <summary>The panel on top; 0 for any other.</summary>
    public static int TopViewType() => m_pageMap.GetValueOrDefault(NViewContainerBase.Instance?.TopViewName() ?? "");
}
