/*
 * Tells apart the places whose rules can be shown, with None as 0 and so the default. The numbers
 * come from the order alone: an entry put in the middle shifts all that follow.
 */
namespace Client.Ui;

/// <summary>Whose rules are to be shown.</summary>
public enum EUIPanelRuleState
{
    None,
    DemonTower_Panel,
    Cloister_Panel,
    SupperHeroLotto_Panel,
    HeroFinder_Panel,
    StormLand_Castle,
    StormLand_Market,
    StormLand_Quarry,
    StormLand_ForestCottage,
    StormLand_AlchemyRoom,
    StormLand_MainTask,
    StormLand_DayTask,
    Ancient_1,
    Ancient_2,
    Diamond_Draw,
    Vip_Draw,
    Timelimit_Draw,
    Weapon_Draw,
    Treasure_Draw,
    Activity_weeklycard,
    Activity_godroad,
    Remains_mainRule,
    Remains_LevelRule,
    Remains_MapRule,
    GuildFoundation,
    GuildRingEvent_Rule,
    GuildWelfare_Rule,
    MonthActivity_Rule,
}
