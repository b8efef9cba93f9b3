/*
 * Shows the rules text of whichever feature asks, through one shared panel. Open puts the rule
 * state as a number into the bag of values; OpenPanel reads it back, finds its language key in a
 * fixed table and pushes the resulting text to the widgets. Nothing is kept between openings, so
 * each one sets the text anew.
 */
namespace Client.Ui;

/// <summary>Shows the rules of a feature on a page that scrolls.</summary>
public sealed class NUICommonRule : NViewBase
{
    /// <summary>
    /// The keys must match the language table letter for letter and can't be built from the state's
    /// name: StormLand_Castle leads to "StromLand_BuildInstruction_Info_1". A state listed twice
    /// would silently keep the later key.
    /// </summary>
    private static readonly Dictionary<EUIPanelRuleState, string> Texts = new()
    {
        [EUIPanelRuleState.DemonTower_Panel] = "589",
        [EUIPanelRuleState.Cloister_Panel] = "cloister_instruction",
        [EUIPanelRuleState.SupperHeroLotto_Panel] = "supper_rule_string",
        [EUIPanelRuleState.HeroFinder_Panel] = "HeroFinder_RulesDescription",
        [EUIPanelRuleState.StormLand_Castle] = "StromLand_BuildInstruction_Info_1",
        [EUIPanelRuleState.StormLand_Market] = "StromLand_BuildInstruction_Info_2",
        [EUIPanelRuleState.StormLand_Quarry] = "StromLand_BuildInstruction_Info_3",
        [EUIPanelRuleState.StormLand_ForestCottage] = "StromLand_BuildInstruction_Info_4",
        [EUIPanelRuleState.StormLand_AlchemyRoom] = "StromLand_BuildInstruction_Info_5",
        [EUIPanelRuleState.StormLand_MainTask] = "StormLand_Task_MainRules",
        [EUIPanelRuleState.StormLand_DayTask] = "StormLand_Task_Rules",
        [EUIPanelRuleState.Ancient_1] = "Ancient_Rules_1",
        [EUIPanelRuleState.Ancient_2] = "Ancient_Rules_2",
        [EUIPanelRuleState.Diamond_Draw] = "Diamond_Draw",
        [EUIPanelRuleState.Vip_Draw] = "Vip_Draw",
        [EUIPanelRuleState.Timelimit_Draw] = "Timelimit_Draw",
        [EUIPanelRuleState.Weapon_Draw] = "Weapon_Draw",
        [EUIPanelRuleState.Treasure_Draw] = "Treasure_Draw",
        [EUIPanelRuleState.Activity_weeklycard] = "activity_weeklycard_role",
        [EUIPanelRuleState.Activity_godroad] = "activity_godroad_role",
        [EUIPanelRuleState.Remains_mainRule] = "Remains_MainRules",
        [EUIPanelRuleState.Remains_LevelRule] = "Remains_LevelRules",
        [EUIPanelRuleState.Remains_MapRule] = "Remains_MapRules",
        [EUIPanelRuleState.GuildFoundation] = "guild_foundation_info_1",
        [EUIPanelRuleState.GuildRingEvent_Rule] = "guild_looptask_info_1",
        [EUIPanelRuleState.GuildWelfare_Rule] = "guild_welfare_info_1",
        [EUIPanelRuleState.MonthActivity_Rule] = "ActivitySkin_info",
        [EUIPanelRuleState.TeamArena_Rule] = "arena_trio_rules",
        [EUIPanelRuleState.ScoreGame_Rule] = "abroad_score_rules",
        [EUIPanelRuleState.MasterGame_Rule] = "abroad_masters_rules",
        [EUIPanelRuleState.Together_Rule] = "online_together_rules",
        [EUIPanelRuleState.FairMatch_Rule] = "fair_match_rules",
        [EUIPanelRuleState.Duel_Rule] = "versus_room_rules",
        [EUIPanelRuleState.Trial_Rule] = "trial_rules",
        [EUIPanelRuleState.Surprise_Rule] = "surprise_rules",
    };

    /// <summary>
    /// The name in the bag must be the one that OpenPanel reads. Duel_Rule, for example, travels as
    /// its number and comes out as the text of "versus_room_rules".
    /// </summary>
    public static void Open(EUIPanelRuleState rules) =>
        Views.Over("UICommonRule", NIntent.With(("_commonStateType", (int)rules)));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Without a bag the state is 0; the cast doesn't check that a number belongs to a state.
        var kind = (EUIPanelRuleState)(data?.Value("_commonStateType").AsInt() ?? 0);
        // A state without an entry pushes an empty text, which replaces the rules shown before.
        Push("_ruleLabel", Texts.TryGetValue(kind, out var key) ? NManagerLanguage.TextByKeyAndValue(key) : "");
        // Closing only hides the panel, so it could still be scrolled down from the last reading.
        Push("_resetScrollView");
    }
}
