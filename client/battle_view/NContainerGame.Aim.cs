/*
 * Passes the finger's moves to the input control and draws the aim of a hero. ShowTrack draws the
 * guide along the hero's computed track, shakes the figure, marks a boss's soft side and shows the
 * track hint; HideTrack takes the drawings back. Heroes whose Move is no NMoveDynamic have no
 * track and get neither hint nor drawing.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>The player's finger on the field, and what shows where a hero would fly.</summary>
public sealed partial class NContainerGame
{
    public void InviteAim() => inputControl.StateControlNoPos();

    public void StartControl(TSVector2 position)
    {
        isShowWaiting = false;
        inputControl.StartControl(OnScreen(position));
    }

    public void UpdateControl(TSVector2 position) => inputControl.UpdateControl(OnScreen(position));
    public void StopControl() => inputControl.StopControl();

    public void ShowHint(NActorHero hero, bool show)
    {
        if (NGlobal.MUsefulObject?.m_pHint is not { } hint)
            return;

        // A hero without an active skill closes the hint, just as show = false does.
        if (show && hero is { ASkill.ASkillInfo: { } skill, Move: NMoveDynamic move })
            hint.Show(skill, move.Track);
        else
            hint.Close();
    }

    public void ShowTrack(NActorHero hero, TSVector2 drag, bool full)
    {
        if (hero is not { Move: NMoveDynamic move, Looks: FigureLooks looks } || looks.Aim() is not { } guide)
            return;

        // Draw sets this through ref and returns the strength of the shaking, so it must run
        // before ShowWeakPoint. Left at -1, no track point is looked at.
        int corner = -1;
        guide.ShowArrow = !hero.CanASkill;
        guide.ShowGuideLine = !hero.CanASkill && NGlobal.MGame.PopSetValue(PlayerSetting.GuideLine);

        // The harder the pull, the more the hero trembles.
        looks.Shake(FP.FromFloat(guide.Draw(drag, move.Track, ref corner)) * NGlobal.ParameterInfo.ShakeAmplitude);
        ShowWeakPoint(corner, move.Track);
        NGlobal.MUsefulObject?.m_pTrackHint?.ShowTrack(
            full && !hero.CanASkill, hero.HeroInfo.ShowTrack, hero.HeroInfo.ShowEndPoint, move.Track);
    }

    public void HideTrack(NActorHero hero)
    {
        (hero.Looks as FigureLooks)?.Guide?.Draw(false);
        // With -1 the loop in ShowWeakPoint never runs, so the empty track isn't read and the
        // bosses' marks are cleared.
        ShowWeakPoint(-1, []);
        NGlobal.MUsefulObject?.m_pHint?.Close();
        NGlobal.MUsefulObject?.m_pTrackHint?.ShowTrack(false, false, false, []);
    }

    private static Vector2 OnScreen(TSVector2 position) => new(position.x.AsFloat(), position.y.AsFloat());

    /// <summary>Marks the soft side that is struck on the way to a corner.</summary>
    private static void ShowWeakPoint(int corner, ReadOnlySpan<NCrossPoint> track)
    {
        bool struck = false;
        // The corner itself counts: 1 checks track[0] and track[1]. It must stay below the track's
        // length.
        for (int i = 0; i <= corner; i++)
            struck |= track[i].WeakPoint;
        // Null is passed on as well, since it removes the mark of an earlier aim.
        foreach (var boss in NGlobal.MPhase.ActiveBoss)
            (boss.Looks as FigureLooks)?.AimAtSoftSide(struck ? boss.WeakPoint.Aimed : null);
    }
}
