/*
 * Carries pairs of first value and growth from a table row to NActor.SecondaryAttr, which turns
 * each into one number through ConvertAttr. Speed, StatusHit and StatusResistance have no pair
 * here, and SecondaryAttr doesn't set them.
 */
namespace Client.Battle;

/// <summary>The strength of a monster, summon or wall as its table gives it.</summary>
public readonly record struct Growths(
    Growth HP, Growth PAttack, Growth MAttack, Growth PDefence, Growth MDefence,
    Growth PCrit, Growth MCrit, Growth PPenetration, Growth MPenetration, Growth PLeech, Growth MLeech)
{
    /// <summary>
    /// Arguments match the record's parameters by position and share one type, so a swapped pair
    /// would still compile.
    /// </summary>
    public static Growths Of(NSysMonster row) => new(
        new(row.HPDefault, row.HPGrowth),
        new(row.PAttackDefault, row.PAttackGrowth), new(row.MAttackDefault, row.MAttackGrowth),
        new(row.PDefenceDefault, row.PDefenceGrowth), new(row.MDefenceDefault, row.MDefenceGrowth),
        new(row.PCritDefault, row.PCritGrowth), new(row.MCritDefault, row.MCritGrowth),
        new(row.PPenetrationDefault, row.PPenetrationGrowth), new(row.MPenetrationDefault, row.MPenetrationGrowth),
        new(row.PLeechDefault, row.PLeechGrowth), new(row.MLeechDefault, row.MLeechGrowth));

    /// <summary>
    /// With HPDefault 100 and HPGrowth 10, three stars and level 5 give about 100 + 10 * 1.7 * 4 =
    /// 168.
    /// </summary>
    public static Growths Of(NSummonInfo row) => new(
        new(row.HPDefault, row.HPGrowth),
        new(row.PAttackDefault, row.PAttackGrowth), new(row.MAttackDefault, row.MAttackGrowth),
        new(row.PDefenceDefault, row.PDefenceGrowth), new(row.MDefenceDefault, row.MDefenceGrowth),
        new(row.PCritDefault, row.PCritGrowth), new(row.MCritDefault, row.MCritGrowth),
        new(row.PPenetrationDefault, row.PPenetrationGrowth), new(row.MPenetrationDefault, row.MPenetrationGrowth),
        new(row.PLeechDefault, row.PLeechGrowth), new(row.MLeechDefault, row.MLeechGrowth));
}
