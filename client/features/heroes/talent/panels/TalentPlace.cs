/*
 * Draws one talent: Show asks the talent package for the player's record and for what is open,
 * then sets the icon, frame, padlock, text and hint. It keeps no talent of its own, so it has to
 * be called again after a change.
 */
namespace Client.Features;

/// <summary>One of the talents in their tree.</summary>
public sealed class TalentPlace : Component
{
    /// <summary>By the places of either tree: whom a talent strengthens, against whom, or where.</summary>
    private static readonly string[] Signs =
        ["class_tank", "class_warrior", "class_shooter", "class_warrior", "class_tank", "class_shooter", "cur_road", "cur_arena", "lobby_heroes"];

    private static readonly Color Closed = new(92, 106, 112);

    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node padlock { get; set; } = null!;
    [Authored] public Label points { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    private static NDataTalentPackage Talents => NGlobal.MGame.TalentPackage;

    /// <summary>
    /// Seq is the index itself, so it must lie from 0 to 8; a Seq of 3 gives class_warrior in
    /// either tree.
    /// </summary>
    public static string Sign(NSysTalentInfo talent) => Signs[talent.Seq];

    public void Show(NSysTalentInfo talent)
    {
        var record = Talents.GetPlayerTalentInfoBySysTalentID(talent.SysTalentID) ?? new();
        // The text follows old and the padlock follows open, so a talent can show its points while
        // it is still locked.
        bool old = Talents.CanTalentUnlock(talent), open = Talents.IsOpen(talent.SysTalentID);
        icon.SpriteName = Sign(talent);
        icon.Color = open ? Color.White : Closed;
        quality.SpriteName = open ? NManagerGame.QualityNameByInt(record.Quality) : "frame_none";
        padlock.SetActive(!open);
        points.Text = old ? $"{record.Rank}/{Talents.GetSysTalentAttrBySysTalentIdAndQuality(talent.SysTalentID, record.Quality)?.Level}"
            : NManagerLanguage.TextByKeyAndValue("rune_level", talent.TeamLevel);
        point.SetActive(open && (Talents.IsDirtyToLevelUp(talent.SysTalentID) || Talents.IsDirtyToQualityUp(talent.SysTalentID)));
    }
}
