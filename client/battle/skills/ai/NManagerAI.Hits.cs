/*
 * Tries launches all round through Scan and judges each by the points its track crosses, in the
 * order they are met. The judges keep their best find in locals, because a lambda can't capture a
 * ref parameter, and vDir is written once the scan is over. TakeLeast compares a measure of the
 * foes hit, while TakeFirst stops at the first launch that meets what is wanted. A result of false
 * means that nothing suitable was found, but several selectors return true regardless and may
 * leave vDir as it came.
 */
namespace Client.Battle;

/// <summary>Selectors that look for the launch that hits one thing best.</summary>
public sealed partial class NManagerAI
{
    private bool SelectMinHP(ref TSVector2 vDir, Stage stage) => LeastHit(ref vDir, stage, static a => a.HP);

    private bool SelectMinDefence(ref TSVector2 vDir, Stage stage) => LeastHit(ref vDir, stage, DefenceAgainstHero);

    private bool SelectPVPNearest(ref TSVector2 vDir, Stage stage)
    {
        NActor? nearest = null;
        Scan(stage, (_, track) =>
        {
            foreach (var point in track)
            {
                // Only foes that some launch hits take part, yet they are compared by straight
                // distance, and the aim then goes straight at the winner instead of along the
                // launch that found it.
                if (point.HitsFoe && (nearest is null || Towards(point.Owner!).Length < Towards(nearest).Length))
                    nearest = point.Owner;
            }

            return true;
        });
        return AimAtOrNearest(ref vDir, stage, nearest);
    }

    private bool SelectClassTypeDiff(ref TSVector2 vDir, Stage stage)
    {
        if (stage.Parameters.Length == 0)
            return SelectNearest(ref vDir, stage);

        var before = vDir;
        // The rank is the place of the class in the parameters: with 3, 1 a unit of class 3
        // measures 0 and beats one of class 1. Classes not listed give null and drop out.
        if (!TakeLeast(ref vDir, stage, a => Rank(a, stage) is var rank && rank < int.MaxValue ? rank : null))
        {
            vDir = before;
            return SelectNearest(ref vDir, stage);
        }

        return true;
    }

    /// <summary>The soft side that is struck earliest, or else the boss that is met earliest.</summary>
    private bool SelectWeakPoint(ref TSVector2 vDir, Stage stage)
    {
        var soft = (At: int.MaxValue, Direction: vDir);
        var boss = (At: int.MaxValue, Direction: vDir);
        Scan(stage, (direction, track) =>
        {
            for (int i = 0; i < track.Length; i++)
            {
                // Earliest means the index in the track, not a distance: a soft side at index 0 of
                // one launch beats one at index 2 of another. On a tie the launch tried first
                // stays.
                if (track[i].WeakPoint && i < soft.At)
                    soft = (i, direction);
                if (track[i].Owner is NActorBoss && i < boss.At)
                    boss = (i, direction);
            }

            return true;
        });
        // A soft side wins even over a boss that is met earlier; with neither, vDir stays as it
        // was.
        vDir = soft.At < int.MaxValue ? soft.Direction : boss.Direction;
        return true;
    }

    private bool SelectGuard(ref TSVector2 vDir, Stage stage)
    {
        TakeFirst(ref vDir, stage, static point => point.Owner is NActorMonster { SysMonsterInfo.Type: EMonsterType.EMT_Guard });
        return true;
    }

    private bool SelectMaxProp(ref TSVector2 vDir, Stage stage)
    {
        // Starting at -1 lets the first launch become best even without a prop, so vDir can change
        // although the result is false.
        int most = -1;
        var best = vDir;
        Scan(stage, (direction, track) =>
        {
            int props = Count(track, static point => point.Type == ECrossPointType.ECPT_Prop);
            if (props > most)
                (most, best) = (props, direction);
            return true;
        });
        vDir = best;
        return most > 0;
    }

    private bool SelectHPProp(ref TSVector2 vDir, Stage stage) =>
        TeamHealth <= stage.Parameter(0) && TakeFirst(ref vDir, stage, static point => IsProp(point, NConstValue.MedicKit));

    private bool SelectAngerProp(ref TSVector2 vDir, Stage stage)
    {
        var heroes = Group.AttackList;
        // The hero whose turn comes next is asked, wrapping round: after index 3 of 4 comes index
        // 0.
        return heroes[(Phase.ActiveIndex + 1) % heroes.Count] is NActorHero next && next.AngerValue >= stage.Parameter(0)
            && TakeFirst(ref vDir, stage, static point => IsProp(point, NConstValue.AngerKit));
    }

    private static bool IsProp(NCrossPoint point, int id) =>
        point.Type == ECrossPointType.ECPT_Prop && point.Owner?.ActorInfo.ID == id;

    private bool LeastHit(ref TSVector2 vDir, Stage stage, Func<NActor, FP> measure)
    {
        TakeLeast(ref vDir, stage, a => measure(a));
        return true;
    }

    /// <summary>The launch that hits the enemy with the least of something; units without a measure don't count.</summary>
    private bool TakeLeast(ref TSVector2 vDir, Stage stage, Func<NActor, FP?> measure)
    {
        FP? least = null;
        var best = vDir;
        Scan(stage, (direction, track) =>
        {
            foreach (var point in track)
            {
                // Equal values don't replace the held one. If launches A, B and C hit foes with
                // 50, 30 and 30, B is taken.
                if (!point.HitsFoe || measure(point.Owner!) is not { } value || least is { } held && value >= held)
                    continue;

                least = value;
                best = direction;
            }

            return true;
        });
        vDir = best;
        return least != null;
    }

    private bool TakeFirst(ref TSVector2 vDir, Stage stage, Func<NCrossPoint, bool> wanted)
    {
        TSVector2? first = null;
        Scan(stage, (direction, track) =>
        {
            if (Count(track, wanted) > 0)
                first = direction;
            // Returning false ends the scan, so the order of trying decides, not how many wanted
            // points a launch crosses.
            return first is null;
        });
        vDir = first ?? vDir;
        return first != null;
    }
}
