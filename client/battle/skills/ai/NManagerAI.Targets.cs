/*
 * Chooses one unit from a list by a measure and points vDir straight at it, without calculating
 * tracks, so what stands in between plays no part. Least makes the choice and returns null for an
 * empty list. AimAt then leaves vDir alone, while AimAtOrNearest falls back on the nearest living
 * enemy.
 */
namespace Client.Battle;

/// <summary>Selectors that aim straight at one unit.</summary>
public sealed partial class NManagerAI
{
    private bool SelectNearest(ref TSVector2 vDir, Stage stage)
    {
        AimAt(ref vDir, Least(Enemies.FindAll(static a => !a.IsDead), a => Towards(a).Length));
        return true;
    }

    private bool SelectNearestSame(ref TSVector2 vDir, Stage stage) =>
        AimAtOrNearest(ref vDir, stage, Least(Friends.FindAll(static a => !a.IsDead), a => Towards(a).Length));

    private bool SelectFarthestSame(ref TSVector2 vDir, Stage stage) =>
        AimAtOrNearest(ref vDir, stage, Least(Friends.FindAll(static a => !a.IsDead), a => -Towards(a).Length));

    private bool SelectRamdomSame(ref TSVector2 vDir, Stage stage)
    {
        var friends = Friends;
        // An empty list has no index to draw and goes to the nearest enemy; a draw of 0.5 among 4
        // friends gives index 2.
        return AimAtOrNearest(ref vDir, stage, friends.Count == 0 ? null : friends[(Random.SelectActorRnd * friends.Count).AsInt()]);
    }

    private bool SelectBossImmediatly(ref TSVector2 vDir, Stage stage)
    {
        AimAt(ref vDir, Phase.ActiveBoss.FirstOrDefault() ?? Group.DefenceList.Find(static a => !a.IsBarrier));
        return true;
    }

    private bool SelectMinHPImmediatly(ref TSVector2 vDir, Stage stage)
    {
        AimAt(ref vDir, Least(Group.ListOf(_hero.OtherSide).FindAll(static a => !a.IsBarrier), static a => a.HP));
        return true;
    }

    private bool SelectMinDefenceImmediatly(ref TSVector2 vDir, Stage stage)
    {
        AimAt(ref vDir, Least(Enemies, DefenceAgainstHero));
        return true;
    }

    private bool SelectClassTypeDiffNoScan(ref TSVector2 vDir, Stage stage) =>
        AimAtOrNearest(ref vDir, stage, Least(Enemies.FindAll(a => !a.IsDead && Rank(a, stage) < int.MaxValue), a => Rank(a, stage)));

    /// <summary>The place of a unit's class among those wanted.</summary>
    private static int Rank(NActor actor, Stage stage)
    {
        for (int i = 0; i < stage.Parameters.Length; i++)
        {
            if (stage.Whole(i) == (int)actor.ActorInfo.ClassType)
                return i;
        }

        return int.MaxValue;
    }

    /// <summary>
    /// Takes the defence that meets the hero's stronger attack; when both attacks are equal,
    /// MDefence counts.
    /// </summary>
    private FP DefenceAgainstHero(NActor actor) => _hero.PAttack > _hero.MAttack ? actor.PDefence : actor.MDefence;

    private void AimAt(ref TSVector2 vDir, NActor? target)
    {
        if (target != null)
            vDir = Towards(target);
    }

    private bool AimAtOrNearest(ref TSVector2 vDir, Stage stage, NActor? target)
    {
        if (target is null)
            return SelectNearest(ref vDir, stage);

        AimAt(ref vDir, target);
        return true;
    }

    /// <summary>The unit with the least of something, the first among equals.</summary>
    private static NActor? Least(List<NActor> actors, Func<NActor, FP> measure)
    {
        NActor? best = null;
        var least = FP.Zero;
        foreach (var actor in actors)
        {
            var value = measure(actor);
            // The null test lets the first unit in whatever its value, since least starts at zero
            // and would otherwise turn away positive ones.
            if (best != null && value >= least)
                continue;

            best = actor;
            least = value;
        }

        return best;
    }
}
