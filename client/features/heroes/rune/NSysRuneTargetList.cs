/*
 * Sorts the loaded targets by hero, line and condition, and finds one hero's targets or a single
 * one. Load rebuilds the tree and must run before the lookups. What isn't found is logged and
 * comes back as null, so callers have to check.
 */
namespace Client.Features;

/// <summary>The targets of all heroes. Of two for the same thing the later one holds.</summary>
public sealed class NSysRuneTargetList : NData<OneRuneTarget>
{
    public Dictionary<int, OneHeroRuneTarget> TargetForAllHero { get; } = [];

    public override void Load(string text)
    {
        base.Load(text);
        TargetForAllHero.Clear();
        foreach (var target in ElementList)
        {
            if (!TargetForAllHero.TryGetValue(target.ID, out var hero))
                TargetForAllHero[target.ID] = hero = new() { ActorId = target.ID };
            if (!hero.TargetForOneHero.TryGetValue(target.Quality, out var line))
                hero.TargetForOneHero[target.Quality] = line = new() { Quality = target.Quality };
            // The indexer overwrites where Add would throw, which lets a later row replace an
            // earlier one.
            line.targetForOneQuality[target.Condition] = target;
        }
    }

    /// <summary>
    /// Only warns when the hero has no targets, while GetOneRuneTarget logs an error.
    /// </summary>
    public OneHeroRuneTarget? GetOneHeroRuneTarget(int actorId)
    {
        if (TargetForAllHero.TryGetValue(actorId, out var hero))
            return hero;

        Log.Warning($"Can't find hero {actorId} rune target");
        return null;
    }

    public OneRuneTarget? GetOneRuneTarget(int actorId, int quality, int conditionId)
    {
        string missing;
        if (!TargetForAllHero.TryGetValue(actorId, out var hero))
            missing = $"actorId({actorId})";
        else if (hero.GetOneQulaityRuneTarget(quality) is not { } line)
            missing = $"quality({quality})";
        else if (line.GetOneConditionRuneTarget(conditionId) is { } target)
            return target;
        else
            missing = $"conditionId({conditionId})";

        Log.Error($"GetOneRuneTarget fail, {missing} is not exist");
        return null;
    }
}
