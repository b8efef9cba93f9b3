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
            line.targetForOneQuality[target.Condition] = target;
        }
    }

    public OneHeroRuneTarget? GetOneHeroRuneTarget(int actorId) => TargetForAllHero.GetValueOrDefault(actorId);

    public OneRuneTarget? GetOneRuneTarget(int actorId, int quality, int conditionId) =>
        GetOneHeroRuneTarget(actorId)?.GetOneQulaityRuneTarget(quality)?.GetOneConditionRuneTarget(conditionId);
}
