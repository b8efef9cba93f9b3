/*
 * Draws one row of the day's list and passes clicks on it upwards. DrawCell keeps the entry it was
 * given in _entry, and OnClick sends that entry's ID to the UIBecomeLevel above. The panel owns
 * the choice: the row only asks it, at each drawing, whether to show its mark.
 */
namespace Client.Features;

/// <summary>A surprise level of the day: when it opens, and the plays that are left.</summary>
public sealed class SurpriseCell : NTableCell
{
    private const int PlaysLeft = 422;

    private static readonly Color Open = Color.Parse("87E87F");

    private NSysBecomeConfig? _entry;

    [Authored] public Sprite card { get; set; } = null!;
    [Authored] public Sprite dot { get; set; } = null!;
    [Authored] public NEventShader face { get; set; } = null!;
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label time { get; set; } = null!;
    [Authored] public Label plays { get; set; } = null!;
    [Authored] public Label state { get; set; } = null!;

    /// <summary>
    /// Looked up at first use and then kept; the cell must sit somewhere beneath a UIBecomeLevel.
    /// </summary>
    private UIBecomeLevel Panel => field ??= Node.GetAbove<UIBecomeLevel>()!;

    public void OnClick() => Panel.Choose(_entry?.ID ?? 0);

    public override void DrawCell(int index, object? data)
    {
        var entry = _entry = (NSysBecomeConfig)data!;
        // In the very second of EndTime both are true, since both comparisons include it; card and
        // state text therefore ask for isOpen first.
        var (isOpen, isOver) = (entry.IsOpen(), entry.IsOver());
        card.SpriteName = isOpen ? "card_gold" : isOver ? "card_off" : "card";
        dot.SpriteName = isOpen || isOver ? "track_dot" : "track_dot_off";
        face.IsGray = isOver;
        chosen.SetActive(Panel.IsChosen(entry.ID));
        time.Text = $"{entry.StartHourAndMin()} - {entry.EndHourAndMin()}";
        plays.Text = isOver || entry.IsEmegent ? "" : NManagerLanguage.TextByKeyAndValue(PlaysLeft, NGlobal.MGame.BecomePackage.GetBecomeLeftCountById(entry.ID), entry.DailyCount);
        state.Color = isOpen ? Open : Color.White;
        state.Text = NManagerLanguage.TextByKeyAndValue(isOpen ? "surprise_open" : isOver ? "surprise_over" : "surprise_later");
        var level = NGlobal.MapInfoList[entry.FirstLevelId];
        title.Text = level?.Name ?? "";
        if (level?.LevelRes is { Length: > 0 } name)
            NManagerGame.LoadLevelIcon(name, picture => face.m_texture.Texture = picture);
    }
}
