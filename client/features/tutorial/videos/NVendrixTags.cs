/*
 * Names the tags by which films can be looked up in NVendrix. The lookup compares whole texts, so
 * a value here has to equal the tag in the metadata exactly. A tag written there as the number 1
 * also matches "1", because NVendrix turns tags into text when it reads them.
 */
namespace Client.Features;

/// <summary>What the films that teach the game are about.</summary>
public static class NVendrixTags
{
    public const string First_Battle = "1";
    public const string Unique_Skills = "2";
    public const string Getting_your_1st_hero = "3";
    public const string Bounce_style_hero_movement = "4";
    public const string Arm_your_heroes = "5";
    public const string Combo_Skills = "6";
    public const string Lobby_and_Lucky_Chest_Purchasing = "7";
    public const string Stick_style_Hero_movement = "8";
    public const string What_is_hero_quality_and_how_would_it_affect_hero_skills = "9";
    public const string How_to_Upgrade_hero_skills = "10";
    public const string What_are_Weak_Spots = "11";
    public const string Congratulation_for_victory = "12";
    public const string Team_setup = "13";
    public const string Short_term_Goal = "14";
    public const string Mid_term_Goal = "15";
    public const string Quest_Panel = "16";
    public const string The_Red_Dot = "17";
    public const string Progression_guide = "18";
    public const string Free_Heroes = "19";
    public const string Arena = "20";
    public const string Gear_tracking_crafting = "21";
    /// <summary>
    /// The ending is part of the key: "22_0" and "22_1" have separate lists, and "22" would find
    /// neither.
    /// </summary>
    public const string Hitting_Weak_Spot_0 = "22_0";
    public const string Hitting_Weak_Spot_1 = "22_1";
    public const string General_Defeat_0 = "23_0";
    public const string General_Defeat_1 = "23_1";
    public const string Arena_Win = "24";
}
