/*
 * Keeps the labels for skill points up to date while the component is enabled. OnEnable starts
 * Count, which reads the points and the timer again and again and calls Show only when something
 * visible has changed. The last state lives inside the routine, so each enabling draws at least
 * once.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Tells how many skill points there are or, when there are none, how long the next one takes.</summary>
public sealed class NEventSkillTimer : NTreeLeaf
{
    private const int PointsText = 86;
    private const int FullText = 87;
    private const int WaitText = 85;
    private const float LookEvery = 0.25f;

    [Authored] public NEventSwitchActivity m_switchActivity { get; set; } = null!;
    [Authored] public Label m_label1 { get; set; } = null!;
    [Authored(Optional = true)] public Label? m_label2 { get; set; }

    protected override void OnEnable() => StartRoutine(Count());

    private IEnumerator Count()
    {
        (int Points, int Left, bool Full)? shown = null;
        while (true)
        {
            var game = NGlobal.MGame;
            var points = game.syncSkill;
            // With points in hand the wait is held at 0, so the running clock doesn't cause a
            // redraw on each look.
            int left = points.SkillPoint > 0 ? 0 : game.syncSkillTimer.NowResidueTime(points.SkillFullTime, points.CurrentTime, NConstValue.HeartCDSkillTime);
            var now = (Points: points.SkillPoint, Left: left, Full: game.IsSkillPointMax());
            // Nothing has been shown on the first pass, and null differs from any state, so that
            // pass draws.
            if (now != shown)
                Show(now.Points, now.Left, now.Full);
            shown = now;
            yield return LookEvery;
        }
    }

    private void Show(int points, int left, bool full)
    {
        // The note that the points are full is added only beside a count, not beside the wait.
        string text = points == 0
            ? NManagerLanguage.TextByKeyAndValue(WaitText, NUtils.ShortClock(left))
            : NManagerLanguage.TextByKeyAndValue(PointsText, points) + (full ? NManagerLanguage.TextByKeyAndValue(FullText) : "");
        m_switchActivity.Event(points == 0 ? "_switchOff" : "_switchOn");
        m_label1.Text = text;
        m_label2?.Text = text;
    }
}
