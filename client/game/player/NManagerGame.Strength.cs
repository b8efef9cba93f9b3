namespace Client.Game;

/// <summary>The strength of heroes.</summary>
public sealed partial class NManagerGame
{
    /// <summary>One number for all that a hero can do in battle.</summary>
    public static FP GetOwnerCardFightNum(NActorHero hero) => Strength(
        hero.HP, hero.PAttack, hero.MAttack, hero.PDefence, hero.MDefence, hero.PCrit, hero.MCrit, hero.PPenetration, hero.MPenetration,
        hero.PLeech, hero.MLeech, hero.Speed, hero.RecoverHP, hero.RecoverCD, hero.PRealDamageRatio, hero.MRealDamageRatio);

    /// <summary>Takes the stats in the order of their weights.</summary>
    internal static FP Strength(params ReadOnlySpan<FP> stats)
    {
        var sum = FP.Zero;
        for (int i = 0; i < stats.Length; i++)
            sum += stats[i] * NConstValue.ToFightNumParams[i];
        return sum;
    }
}
