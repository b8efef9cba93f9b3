/*
 * Picks a film for a step or level number and has the view container play it. Each public method
 * turns its number into a tag through a switch, where null means that there is no film, and passes
 * the tag to Show, which adds the common size. Only ShowAfter hands over a callback, so it alone
 * lets its caller continue from the end of a film.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The films that come with lessons and victories, and where they show.</summary>
internal static class IntroFilms
{
    /// <summary>
    /// The film of this level also needs IsNewLevel; when that is false, the switch falls through
    /// to null and nothing shows.
    /// </summary>
    private const int OnlyTheFirstTime = 300112;

    private static readonly Vector3 Size = new(640, 480, 1);
    private static readonly Vector3 Beside = new(245, -195, 0);
    private static readonly Vector3 Above = new(0, 200, 0);

    public static void ShowWith(int introId)
    {
        string? tag = introId switch
        {
            2 => NVendrixTags.Getting_your_1st_hero,
            773 => NVendrixTags.Arena,
            1021 => NVendrixTags.Stick_style_Hero_movement,
            2010 => NVendrixTags.Lobby_and_Lucky_Chest_Purchasing,
            3021 => NVendrixTags.Arm_your_heroes,
            3040 => NVendrixTags.What_is_hero_quality_and_how_would_it_affect_hero_skills,
            3066 => NVendrixTags.How_to_Upgrade_hero_skills,
            _ => null,
        };
        // Step 1021 is the one case placed Above, with filmtype false; the other tags go Beside.
        if (tag == NVendrixTags.Stick_style_Hero_movement)
            Show(tag, Above, false, null);
        else if (tag != null)
            Show(tag, Beside, true, null);
    }

    /// <summary>Goes on when the film is over; at once if the lesson has none.</summary>
    public static void ShowAfter(int introId, Callback goOn)
    {
        string? tag = introId switch
        {
            1001 => NVendrixTags.Bounce_style_hero_movement,
            1020 => NVendrixTags.What_are_Weak_Spots,
            2020 => NVendrixTags.Combo_Skills,
            3058 => NVendrixTags.Team_setup,
            4900 => NVendrixTags.First_Battle,
            4911 => NVendrixTags.Unique_Skills,
            _ => null,
        };
        // Show quietly does nothing without a container and would drop goOn with it, leaving the
        // caller waiting, so that case has to continue here.
        if (tag != null && NViewContainerBase.Instance != null)
            Show(tag, Above, false, goOn);
        else
            goOn();
    }

    public static void ShowAfterLevel(int levelId)
    {
        string? tag = levelId switch
        {
            OnlyTheFirstTime when NGlobal.MGame.IsNewLevel => NVendrixTags.Mid_term_Goal,
            300202 => NVendrixTags.Quest_Panel,
            300204 => NVendrixTags.The_Red_Dot,
            300206 => NVendrixTags.Progression_guide,
            _ => null,
        };
        if (tag != null)
            Show(tag, Beside, true, null);
    }

    private static void Show(string tag, Vector3 place, bool filmtype, Callback? over) =>
        NViewContainerBase.Instance?.ShowFilm(tag, place, Size, filmtype, over);
}
