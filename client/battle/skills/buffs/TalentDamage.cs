/*
 * Works out the factor that talents put on a blow, as a product in which 1 changes nothing. Ratio
 * first multiplies in the class match-up and the battle kind's own talents, for PVP only, then the
 * pair of talents that counts everywhere. A bonus of the hitting hero multiplies, a protection of
 * the hit one divides.
 */
namespace Client.Battle;

/// <summary>How the talents of two heroes change the damage that one does to the other.</summary>
public static class TalentDamage
{
    private const int Always = 890009;
    private const int TankAndWarrior = 890003, ShooterAndTank = 890004, WarriorAndShooter = 890005;

    /// <summary>Each talent for a hero's own hits has a counterpart against the other's, with a number higher by this.</summary>
    private const int Protection = 10;

    public static float Ratio(NActor from, NActor to, BattleKind kind)
    {
        var (hitting, hit) = (from as NActorHero, to as NActorHero);
        float ratio = 1;
        if (kind.IsPVP)
        {
            // Leaves before the last line, so in PVP a blow from or at a non-hero skips the Always
            // talents too.
            if (hitting is null || hit is null)
                return 1;

            ratio = ByClass(hitting, hit);
            if (kind.Talents is { } talents)
                ratio *= (1 + Value(talents.Hitting, hitting)) / (1 + Value(talents.Hit, hit));
        }

        // With 0.2 for 890009 and 0.5 for 890019 this gives 1.2 / 1.5 = 0.8.
        return ratio * (1 + Value(Always, hitting)) * (1 / (1 + Value(Always + Protection, hit)));
    }

    /// <summary>
    /// One talent at most counts per pairing: a Tank striking a Warrior uses its own 890003, a
    /// Warrior striking a Tank meets the Tank's 890013.
    /// </summary>
    private static float ByClass(NActorHero hitting, NActorHero hit) => (hitting.HeroInfo.ClassType, hit.HeroInfo.ClassType) switch
    {
        (EClassType.Tank, EClassType.Warrior) => 1 + Value(TankAndWarrior, hitting),
        (EClassType.Shooter or EClassType.Sorceress, EClassType.Tank) => 1 + Value(ShooterAndTank, hitting),
        (EClassType.Warrior, EClassType.Shooter or EClassType.Sorceress) => 1 + Value(WarriorAndShooter, hitting),
        (EClassType.Warrior, EClassType.Tank) => 1 / (1 + Value(TankAndWarrior + Protection, hit)),
        (EClassType.Tank, EClassType.Shooter or EClassType.Sorceress) => 1 / (1 + Value(ShooterAndTank + Protection, hit)),
        (EClassType.Shooter or EClassType.Sorceress, EClassType.Warrior) => 1 / (1 + Value(WarriorAndShooter + Protection, hit)),
        _ => 1,
    };

    /// <summary>
    /// A missing hero, a missing talent or an empty list gives 0, which leaves the factor at 1.
    /// </summary>
    private static float Value(int talent, NActorHero? hero) =>
        hero?.TalentInfoDict.GetValueOrDefault(talent)?.Value is [var first, ..] ? first : 0;
}
