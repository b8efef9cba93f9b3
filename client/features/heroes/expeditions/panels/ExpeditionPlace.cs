/*
 * Draws one place from its team's data in two steps. Show keeps the team and sets the foe's
 * picture, the lock and the frame, then leaves the dot and the line of text to ShowState.
 * UILuaAutoJungling calls ShowState again and again as time passes, so it takes no argument and
 * works from the kept team.
 */
namespace Client.Features;

/// <summary>One of the places to send a team to, and how things stand there.</summary>
public sealed class ExpeditionPlace : NUIWidget
{
    private const int Level = 19;

    private static readonly Color Closed = new(92, 106, 112);
    private static readonly Color IsBack = new(135, 232, 127);

    private NJunglingPackageData? _team;

    [Authored] public Picture foe { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node locked { get; set; } = null!;
    [Authored] public Label state { get; set; } = null!;
    [Authored] public Node dot { get; set; } = null!;

    public void Show(NJunglingPackageData? team)
    {
        // Kept before the early return, so that after a null team ShowState does nothing instead
        // of drawing the team from before.
        _team = team;
        Node.SetActive(team != null);
        if (team is null || NGlobal.SysAutoJunglingList.GetAutoJunglingItem0(team.junglingId) is not { } place)
            return;

        bool open = NDataJunglingPackage.IsOpen(team.junglingId);
        NManagerGame.LoadJungjing(place.ResourceBoss, picture => foe.Texture = picture);
        foe.Color = open ? Color.White : Closed;
        locked.SetActive(!open);
        quality.SpriteName = open ? "frame_30" : "frame_none";
        ShowState();
    }

    /// <summary>The time that is left runs on.</summary>
    public void ShowState()
    {
        if (_team is not { } team || NGlobal.SysAutoJunglingList.GetAutoJunglingItem0(team.junglingId) is not { } place)
            return;

        // With an end time of 1000 and a local time of 940, 60 are left and the clock shows; at
        // 1000 the team is back. An end time of 0 also leaves nothing, which is why back asks for
        // one above 0 as well.
        int left = team.junglingEndTime - NGlobal.MGame.JunglingPackage.GetLocalTime();
        bool back = team.junglingEndTime > 0 && left <= 0;
        dot.SetActive(back);
        state.Color = back ? IsBack : Color.White;
        state.Text = !NDataJunglingPackage.IsOpen(team.junglingId)
            ? NDataJunglingPackage.IsByLevel(team.junglingId) ? NManagerLanguage.TextByKeyAndValue(Level, place.RankLimit) : $"VIP {place.VipRankLimit}"
            : back ? NManagerLanguage.TextByKeyAndValue("jungling_back")
            : left > 0 ? NUtils.Clock(left) : NManagerLanguage.TextByKeyAndValue(team.IsFull ? "jungling_start" : "jungling_free");
    }
}
