namespace Client.Battle;

/// <summary>How the talents of two heroes change the damage that one does to the other.</summary>
public static class TalentDamage
{
    private const int MoreDamage = 890009;
    private const int LessDamage = 890019;

    public static FP Ratio(NActor from, NActor to, BattleKind kind)
    {
        var (hitting, hit) = (from as NActorHero, to as NActorHero);
        float ratio = 1;
        if (kind.IsPVP)
        {
            if (hitting is null || hit is null)
                return 1;

            ratio = ByClass(hitting, hit);
            if (kind.Talents is { } talents)
                ratio *= (1 + Value(talents.Hitting, hitting)) / (1 + Value(talents.Hit, hit));
        }

        return FP.FromFloat(ratio * (1 + Value(MoreDamage, hitting)) * (1 / (1 + Value(LessDamage, hit))));
    }

    private static float ByClass(NActorHero hitting, NActorHero hit) => (hitting.HeroInfo.ClassType, hit.HeroInfo.ClassType) switch
    {
        (EClassType.Tank, EClassType.Warrior) => 1 + Value(890003, hitting),
        (EClassType.Shooter or EClassType.Sorceress, EClassType.Tank) => 1 + Value(890004, hitting),
        (EClassType.Warrior, EClassType.Shooter or EClassType.Sorceress) => 1 + Value(890005, hitting),
        (EClassType.Warrior, EClassType.Tank) => 1 / (1 + Value(890013, hit)),
        (EClassType.Tank, EClassType.Shooter or EClassType.Sorceress) => 1 / (1 + Value(890014, hit)),
        (EClassType.Shooter or EClassType.Sorceress, EClassType.Warrior) => 1 / (1 + Value(890015, hit)),
        _ => 1,
    };

    private static float Value(int talent, NActorHero? hero) =>
        hero?.TalentInfoDict.GetValueOrDefault(talent)?.Value is [var first, ..] ? first : 0;
}
