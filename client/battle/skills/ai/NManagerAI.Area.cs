namespace Client.Battle;

/// <summary>Selectors that place the area of an active skill.</summary>
public sealed partial class NManagerAI
{
    private const int NoArea = -1000;

    /// <summary>
    /// Where a row has the numbers of <see cref="SelectBestWeight"/>: whether it compares launches, or ways to turn the area of one;
    /// what each touch counts; the area's shape and size, which is degrees for a sector's width; what each unit in it counts.
    /// </summary>
    private const int Launches = 0, EnemyTouched = 1, FriendWoken = 2, Shape = 3, Reach = 4, Width = 5, EnemyCovered = 6, FriendCovered = 7;

    private const int Sector = 1, Box = 2;

    private bool SelectSectorASkillArea(ref TSVector2 vDir, Stage stage)
    {
        var reach = stage.Whole(1);
        var near = Enemies.FindAll(a => reach == 0 || Towards(a).Length < stage.Parameter(1));
        if (near.Count == 0)
            return false;

        var half = stage.Parameter(0) / 2;
        vDir = Best(stage, StartDirection(), (0, TSVector2.up), heading => near.Count(a => InSector(heading, half, Towards(a)))).Heading;
        return true;
    }

    /// <summary>Weighs what a launch touches together with what the skill's area covers.</summary>
    private bool SelectBestWeight(ref TSVector2 vDir, Stage stage)
    {
        bool launchMode = stage.Whole(Launches) == 1;
        int best = NoArea;
        var found = vDir;
        Scan(stage, (direction, track) =>
        {
            int score = TrackScore(stage, track, out var center);
            var (area, heading) = AreaScore(stage, center, launchMode);
            if (score + area > best)
                (best, found) = (score + area, launchMode ? direction : heading);
            return launchMode;
        });
        vDir = found;
        return true;
    }

    /// <summary>What the launch touches, and where the skill would go off.</summary>
    private int TrackScore(Stage stage, ReadOnlySpan<NCrossPoint> track, out TSVector2 center)
    {
        var skill = stage.ASkill ? _hero.ASkill.ASkillInfo : null;
        bool ranged = skill?.RangeTypes != null, atFirst = ranged || skill?.StateFirstAttack != null;
        int score = 0;
        center = atFirst || track.Length == 0 ? TSVector2.zero : track[^1].Point;
        for (int i = 0; i < track.Length; i++)
        {
            var point = track[i];
            if (point.Owner is not { IsBarrier: false })
                continue;

            if (point.Type == ECrossPointType.ECPT_Diff)
                score += stage.Whole(EnemyTouched);
            else if (Wakes(point) && !TouchedBefore(track, i))
                score += stage.Whole(FriendWoken);

            if (point.Type == ECrossPointType.ECPT_Diff && atFirst || point.Type == ECrossPointType.ECPT_Scene && ranged)
            {
                center = point.Point;
                break;
            }
        }

        if (skill?.StateStand != null)
            center = _hero.FieldPlace;
        return score;
    }

    private (int Score, TSVector2 Heading) AreaScore(Stage stage, TSVector2 center, bool launchMode)
    {
        var nothing = (Score: NoArea, Heading: new TSVector2(1, 1));
        int shape = stage.Whole(Shape);
        if (shape is not (Sector or Box))
            return nothing;

        var reach = stage.Parameter(Reach);
        var half = stage.Parameter(Width) / 2;
        var near = Fighting(Group.DefenceList).Concat(Fighting(Group.AttackList))
            .Where(a => a != Phase.ActiveActor && TSVector2.Distance(a.FieldPlace, center) < reach).ToList();
        var start = StartDirection();
        if (launchMode)
            return Covered(_hero.Dir) is var own && own < NoArea + 1 ? nothing : (own, _hero.Dir);

        return Best(stage, start, nothing, Covered);

        int Covered(TSVector2 heading)
        {
            int sum = 0;
            foreach (var actor in near)
            {
                var away = actor.FieldPlace - center;
                if (shape == Sector ? InSector(heading, half, away) : InBox(heading, half, reach, away))
                    sum += stage.Whole(actor.ActorSide == Phase.ActiveActor?.ActorSide ? FriendCovered : EnemyCovered);
            }

            return sum;
        }
    }

    /// <summary>Turns round from a direction and takes the first heading with the highest score, if one beats what there is.</summary>
    private static (int Score, TSVector2 Heading) Best(Stage stage, TSVector2 start, (int Score, TSVector2 Heading) best, Func<TSVector2, int> scoreOf)
    {
        for (int i = 0; i < stage.Count; i++)
        {
            var heading = start.Rotated(stage.StepOrUsual * i);
            int score = scoreOf(heading);
            if (score > best.Score)
                best = (score, heading);
        }

        return best;
    }

    /// <summary>Compares cosines, since an angle itself can't be had exactly.</summary>
    private static bool InSector(TSVector2 heading, FP half, TSVector2 away) =>
        half > 0 && TSVector2.Dot(heading.Normalized, away) > away.Length * TSMath.Cos(TSMath.Min(half, 180));

    private static bool InBox(TSVector2 heading, FP half, FP length, TSVector2 away)
    {
        var along = TSVector2.Dot(heading, away);
        var across = TSVector2.Dot(new(heading.y, -heading.x), away);
        return along >= 0 && along <= length && TSMath.Abs(across) <= half;
    }
}
