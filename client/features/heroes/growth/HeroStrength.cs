namespace Client.Features;

/// <summary>One number for all that a hero can do in battle.</summary>
public static class HeroStrength
{
    public static FP Of(NActorHero hero) => Sum(
        hero.HP, hero.PAttack, hero.MAttack, hero.PDefence, hero.MDefence, hero.PCrit, hero.MCrit, hero.PPenetration, hero.MPenetration,
        hero.PLeech, hero.MLeech, hero.Speed, hero.RecoverHP, hero.RecoverCD, hero.PRealDamageRatio, hero.MRealDamageRatio);

    /// <summary>The strength of a record that didn't come from the server, which would tell it.</summary>
    public static float Of(OwnedCardInfo card)
    {
        float[] stats =
        [
            card.Blood, card.PhysicalAttack, card.MagicAttack, card.PhysicalDefence, card.MagicDefence, card.PhysicalCritical, card.MagicCritical,
            card.PhysicalPenetrate, card.MagicPenetrate, card.PhysicalStealLife, card.MagicStealLife, card.Speed, card.RecoverBlood, card.RecoverAnger,
            card.PhysicalOff, card.MagicOff,
        ];
        return Sum([.. stats.Select(FP.FromFloat)]).AsFloat();
    }

    /// <summary>What a treasure adds.</summary>
    public static FP Of(NSysTreasureProperty gain) => Sum(
        gain.Blood, gain.PhysicalAttack, gain.MagicAttack, gain.PhysicalDefence, gain.MagicDefence, gain.PhysicalCritical, gain.MagicCritical,
        gain.PhysicalPenetrate, gain.MagicPenetrate, gain.PhysicalStealLife, gain.MagicStealLife, gain.Speed, gain.RecoverBlood, gain.RecoverAnger,
        gain.Physical_Off, gain.Magic_Off);

    /// <summary>Takes the stats in the order of their weights.</summary>
    private static FP Sum(params ReadOnlySpan<FP> stats)
    {
        var sum = FP.Zero;
        for (int i = 0; i < stats.Length; i++)
            sum += stats[i] * NConstValue.ToFightNumParams[i];
        return sum;
    }
}
