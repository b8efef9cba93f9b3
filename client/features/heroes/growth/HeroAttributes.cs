/*
 * Holds one reader for each attribute, a lambda that takes the hero's own value and the matching
 * offset from the card it is given; HeroAttribute.Of adds the two.
 */
namespace Client.Features;

/// <summary>The attributes of a hero, in the order in which the texts name them.</summary>
internal static class HeroAttributes
{
    /// <summary>
    /// An entry's position ties it to its text, so one put in the middle would shift those after
    /// it. No hero's numbers are kept here: the lambdas read the card when called, so a changed
    /// card gives new sums. A Str of 50 with a StrOffset of 12 comes out of Of as 62.
    /// </summary>
    public static readonly HeroAttribute[] All =
    [
        new(static hero => (hero.Str, hero.StrOffset)),
        new(static hero => (hero.Dex, hero.DexOffset)),
        new(static hero => (hero.Int, hero.IntOffset)),
        new(static hero => (hero.Blood, hero.BloodOffset), IsWhole: true),
        new(static hero => (hero.PhysicalAttack, hero.PhysicalAttackOffset)),
        new(static hero => (hero.MagicAttack, hero.MagicAttackOffset)),
        new(static hero => (hero.PhysicalDefence, hero.PhysicalDefenceOffset)),
        new(static hero => (hero.MagicDefence, hero.MagicDefenceOffset)),
        new(static hero => (hero.PhysicalCritical, hero.PhysicalCriticalOffset)),
        new(static hero => (hero.MagicCritical, hero.MagicCriticaloffset)),
        new(static hero => (hero.PhysicalPenetrate, hero.PhysicalPenetrateoffset)),
        new(static hero => (hero.MagicPenetrate, hero.MagicPenetrateOffset)),
        new(static hero => (hero.PhysicalStealLife, hero.PhysicalStealLifeOffset)),
        new(static hero => (hero.MagicStealLife, hero.MagicStealLifeOffset)),
        new(static hero => (hero.Speed, hero.SpeedOffset)),
        new(static hero => (hero.RecoverBlood, hero.RecoverBloodOffset), IsWhole: true),
        new(static hero => (hero.RecoverAnger, hero.RecoverAngerOffset), IsWhole: true),
    ];
}
