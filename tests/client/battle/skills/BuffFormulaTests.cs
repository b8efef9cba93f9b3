/*
 * Pins the results of the buff formulas for damage, healing, odds and armour. Each test starts a
 * battle with seed 2024, which fixes the random draws, and lets fighters with chosen attributes
 * use a buff made from a few cells. The outcome is read from what the target has felt, or from its
 * attributes. A raw value is the number times 65536.
 */
namespace Client.Tests;

/// <summary>Both ends of a match must come to the same last bit, so the raw values count here.</summary>
public class BuffFormulaTests
{
    public BuffFormulaTests()
    {
        _ = new Battles(Battles.Level(300101), seed: 2024);
    }

    [Fact]
    public void Every_second_blow_of_this_seed_is_critical()
    {
        var from = Hitting(physical: 300).With(BattleAttribute.PCrit, 200);
        var to = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 0).With(BattleAttribute.PDefence, 40);
        var blow = NewAction.Buff(EBuffType.EBT_PDamage, "Param3=1");

        // The first blow takes about 144 health and the second exactly twice as much. Felt[0] is
        // read after each blow, and has to show that blow alone.
        foreach (var (damage, shown) in new[] { (9436982, ENumType.ENT_Normal), (18873964, ENumType.ENT_Crit) })
        {
            from.Use(blow, to);
            Assert.Equal((-damage, shown), (to.Felt[0].Amount.Raw, to.Felt[0].NumType));
        }
    }

    [Theory]
    [InlineData("ToActorID=130001:1", 0, 2)]
    [InlineData("ToActorID=130002:1", 0, 1)]
    [InlineData("ToGameType=EGT_PVE:1", 0, 2)]
    [InlineData("ToGameType=EGT_PVP:1", 0, 1)]
    [InlineData("GameTypeCritRatio=EGT_PVE:5", 0, 1)]
    [InlineData("GameTypeCritRatio=EGT_PVE:5", 10_000, 5)]
    public void A_blow_can_be_harder_for_some_units_and_in_some_battles(string cells, int crit, int times)
    {
        var from = Hitting(physical: 300);
        var to = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 0).With(BattleAttribute.PDefence, 40);
        from.Use(NewAction.Buff(EBuffType.EBT_PDamage, "Param3=1"), to);
        // Measured before the critical attribute is set, so that it can serve as the single blow
        // for the comparison.
        var plain = to.Felt[0].Amount;

        // A matching unit or kind of battle adds its share to the whole: 1 + 1 makes the blow
        // twice as hard. The ratio for critical blows counts only when the blow is critical, so 5
        // changes nothing at crit 0.
        from.With(BattleAttribute.PCrit, crit).Use(NewAction.Buff(EBuffType.EBT_PDamage, $"Param3=1;{cells}"), to);

        Assert.Equal(plain * times, to.Felt[0].Amount);
    }

    [Fact]
    public void Skill_level_armour_and_injuries_change_the_damage()
    {
        var from = Hitting(physical: 500, skillLevel: 5).With(BattleAttribute.PPenetration, 30).With(1, FP.FromFloat(0.2f), 0);
        var to = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 0)
            .With(BattleAttribute.PDefence, 100).With(FP.FromFloat(0.75f), 0, FP.FromFloat(0.05f));

        from.Use(NewAction.Buff(EBuffType.EBT_PDamage, "Param1=50;Param2=10;Param3=1.5"), to);

        // About 403.4 of damage done, and about 116.9 recorded as POffDamage.
        Assert.Equal((-26437950, 7663114), (to.Felt[0].Amount.Raw, to.Felt[0].POffDamage.Raw));
    }

    /// <summary>
    /// The heal can be followed by hand: 10 + 2 * 3 for the skill level + 0.5 * 400 for the magic
    /// attack = 216, which is 14155776 raw. The IDamage blow comes to just under its attack of
    /// 1000, although the target has a defence of 100.
    /// </summary>
    [Theory]
    [InlineData(EBuffType.EBT_IDamage, "Param3=1", 1, 1000, 0, 100, 120, -65533380)]
    [InlineData(EBuffType.EBT_MDamage, "Param1=20;Param2=5;Param3=1", 3, 0, 400, 60, 0, -6128218)]
    [InlineData(EBuffType.EBT_Heal, "Param1=10;Param2=2;Param3=0.5", 3, 0, 400, 0, 0, 14155776)]
    public void Other_kinds_have_formulas_of_their_own(
        EBuffType kind, string row, int skillLevel, int physical, int magic, int defence, int penetration, long change)
    {
        var from = Hitting(physical, magic, skillLevel).With(BattleAttribute.PPenetration, penetration);
        var to = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: defence);

        from.Use(NewAction.Buff(kind, row), to);

        Assert.Equal(change, Assert.Single(to.Felt).Amount.Raw);
    }

    [Fact]
    public void Leech_heals_by_a_share_of_the_damage_that_the_targets_level_lowers()
    {
        var from = Hitting(physical: 300).With(BattleAttribute.PLeech, 50);
        // Starts far below full health, so that there is room for the gain, which is about 36.
        from.HP = 1;
        var to = Fighter.Stand(EActorSide.EAS_Defence, level: 20, attributes: 0).With(BattleAttribute.PDefence, 40);

        from.Use(NewAction.Buff(EBuffType.EBT_PDamage, "Param3=1"), to);

        Assert.Equal(2359101, (from.HP - 1).Raw);
    }

    [Fact]
    public void Heals_grow_with_what_the_bearer_carries()
    {
        var (from, to) = (Hitting(magic: 400, skillLevel: 3), Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 0));
        from.Use(NewAction.Buff(EBuffType.EBT_ModifyHeal, "Param1=0.2;TurnCount=9"), to);
        from.Use(NewAction.Buff(EBuffType.EBT_ModifyHeal, "Param1=0.3;TurnCount=9"), to);

        from.Use(NewAction.Buff(EBuffType.EBT_Heal, "Param1=10;Param2=2;Param3=0.5"), to);

        // The plain heal of 216 grows by 0.2 + 0.3. Both shares are cut to whole raw units, 13107
        // and 19660, so the factor is 98303 raw instead of 98304, and 216 * 98303 = 21233448.
        Assert.Equal(21233448, Assert.Single(to.Felt).Amount.Raw);
    }

    [Theory]
    [InlineData(5, 25, "Param4=1", 0, 0)]
    [InlineData(20, 20, "Param4=0.6", 13200, 6600)]
    public void Levels_and_resistance_decide_whether_a_stun_takes_hold(int skillLevel, int level, string odds, int hit, int resistance)
    {
        var from = Hitting(skillLevel: skillLevel).With(BattleAttribute.StatusHit, FP.FromRaw(hit));
        var to = Fighter.Stand(EActorSide.EAS_Defence, level, attributes: 0).With(BattleAttribute.StatusResistance, FP.FromRaw(resistance));
        var stun = NewAction.Buff(EBuffType.EBT_Stun, odds);

        // AddBuff returns null when the stun doesn't take hold. The odds drawn for seed 2024 are
        // about 0.37, 0.47, 0.83, 0.22, 0.05 and 0.72, so the third and sixth fail at a chance
        // between 0.47 and 0.72. The first row gets there from a chance of 1, with a target 20
        // levels above the skill.
        bool[] held = [.. Enumerable.Range(0, 6).Select(_ => to.AddBuff(stun.BuffInfo!, from, Fighter.Skill, to.Place) != null)];

        Assert.Equal([true, true, false, true, true, false], held);
    }

    /// <summary>
    /// A share of 0.25 lowers the ratio from 65536 to 49152, and its end brings back 65535. A share
    /// of 1 lowers it to 0, from where it still has to come back, here to exactly 65536.
    /// </summary>
    [Theory]
    [InlineData("0.25", 49152, 65535)]
    [InlineData("1", 0, 65536)]
    public void Armour_that_ends_gives_the_share_back_but_for_the_last_bit(string kept, long during, long after)
    {
        var (from, to) = (Hitting(), Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 0));

        from.Use(NewAction.Buff(EBuffType.EBT_ModifyPOff, $"Param1={kept};TurnCount=1"), to);
        Assert.Equal(during, to.PRealDamageRatio.Raw);

        to.PassTurn();
        Assert.Equal(after, to.PRealDamageRatio.Raw);
    }

    /// <summary>
    /// A fighter whose other attributes are zero, so that only those given here or added by a test
    /// enter the formula.
    /// </summary>
    private static Fighter Hitting(int physical = 0, int magic = 0, int skillLevel = 1) =>
        Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 0, skillLevel)
            .With(BattleAttribute.PAttack, physical).With(BattleAttribute.MAttack, magic);
}
