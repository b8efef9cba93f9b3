/*
 * Reckons the skill points from the last known count and time over and over, and stores them in
 * syncSkill when they have changed.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Lets the player's skill points grow back by the clock, without asking the server.</summary>
public sealed class NSkillPoint : Component
{
    private const float LookEvery = 1;

    protected override void Start() => StartRoutine(Grow());

    private static IEnumerator Grow()
    {
        while (true)
        {
            var game = NGlobal.MGame;
            var points = game.syncSkill;
            // The limit is never below the points already held, so a count above the VIP limit
            // isn't cut down.
            int most = Math.Max(points.SkillPoint, game.VipFunction(EVipType.Skill_10_TO_20)?.Count1 ?? 0);
            int now = game.syncSkillTimer.NowValue(points.SkillFullTime, points.CurrentTime, NConstValue.HeartCDSkillTime, most);
            // Count and time change together, because the next pass reckons from both.
            if (now != points.SkillPoint)
                game.syncSkill = points.With(p => (p.SkillPoint, p.CurrentTime) = (now, game.syncSkillTimer.NowServerTime(p.CurrentTime)));
            yield return LookEvery;
        }
    }
}
