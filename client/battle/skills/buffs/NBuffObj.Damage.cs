/*
 * Works out how much damage a buff does and what follows from it. Apply calls the Calc methods,
 * which return an amount or write it to the totals, and also note there what armour kept off and
 * whether there was a crit. CalculateBuff then calls the element step, Credit, Bounce, Recover and
 * ModifyHeal, in that order. Leech, Bounce and Recover don't go through the totals: they act on
 * the source at once. Monsters are measured by their own health, other units mostly by what their
 * side shares.
 */
using static Client.Config.EBuffType;

namespace Client.Battle;

public sealed partial class NBuffObj
{
    private FP CalcPDamage(ref BuffTotals totals)
    {
        var damage = CalcBasicDamage(
            SkillAttack(From.PAttack), From.PPenetration, From.PCrit, To.PDefence, To.PRealDamageRatio,
            Parameters.BuffConst1, Parameters.BuffConst3, Parameters.BuffConst7,
            NGlobal.CustomRandom.PDamageCritRatioRnd, ref totals.POffDamage, ref totals.NumType);
        // The source heals by the damage as it is here, before Apply multiplies it by the talent
        // ratio and before elements.
        Leech(From.PLeech, damage);
        return damage;
    }

    private FP CalcMDamage(ref BuffTotals totals)
    {
        var damage = CalcBasicDamage(
            SkillAttack(From.MAttack), From.MPenetration, From.MCrit, To.MDefence, To.MRealDamageRatio,
            Parameters.BuffConst2, Parameters.BuffConst4, Parameters.BuffConst8,
            NGlobal.CustomRandom.MDamageCritRatioRnd, ref totals.MOffDamage, ref totals.NumType);
        Leech(From.MLeech, damage);
        return damage;
    }

    /// <summary>
    /// Takes the bare attack instead of SkillAttack, so V1, V2 and the skill's level play no part,
    /// and nothing is leeched. Otherwise it counts as physical, with a crit roll of its own.
    /// </summary>
    private FP CalcIDamage(ref BuffTotals totals) => CalcBasicDamage(
        From.PAttack, From.PPenetration, From.PCrit, To.PDefence, To.PRealDamageRatio,
        Parameters.BuffConst1, Parameters.BuffConst3, Parameters.BuffConst7,
        NGlobal.CustomRandom.IDamageCritRatioRnd, ref totals.POffDamage, ref totals.NumType);

    /// <summary>Damage that no defence stops.</summary>
    private FP CalcNDamage(FP attack) => SkillAttack(attack) * V3 * InjuryFactor();

    /// <summary>
    /// Level 1 gives just V1, and each further level adds V2: with 50 and 10, level 3 gives 70
    /// before the attack's part. A buff without a skill has level 0 and gets 40.
    /// </summary>
    private FP SkillAttack(FP attack) => V1 + V2 * (SkillLevel - 1) + attack * Parameters.BuffConst9;

    /// <summary>The attack is weakened by the defence that it doesn't get through, and then changed by whom it hits, armour, crits and injuries.</summary>
    private FP CalcBasicDamage(
        FP attack, FP penetration, FP crit, FP defence, FP realRatio, FP defenceWeight, FP critWeight, FP critFactor,
        FP critRoll, ref FP offDamage, ref ENumType numType)
    {
        // The floor matters for the crit chance below, which divides by this value. Defence that
        // is fully pierced also drives that chance up to its cap.
        var left = defence > penetration ? defence - penetration : NConstValue.MinE;
        // With a weight of 1 and V3 at 1, an attack of 100 does 50 against 100 of remaining
        // defence and nearly 100 against almost none. The bonuses below multiply one another: 0.2
        // and 0.5 make 1.8, not 1.7.
        var damage = attack * attack / (attack + defenceWeight * left) * V3;
        if (Row.ToClassDict.TryGetValue(To.ActorInfo.ClassType, out var bonus))
            damage *= 1 + bonus;
        if (Row.ToGameDict.TryGetValue(Mode.Kind.LiveType, out bonus))
            damage *= 1 + bonus;
        if (Row.ToActorIDDict.TryGetValue(To.ActorInfo.ID, out bonus))
            damage *= 1 + bonus;
        // The pattern needs exactly two entries, so a list of any other length gives no bonus.
        if (Row.HPRatioDamage is [var threshold, var extra] && TargetHealth() <= threshold)
            damage *= 1 + extra;

        // With 200 damage and a ratio of 0.75, 150 gets through and 50 is noted as kept off. The
        // note is taken before crits and injuries, so it doesn't grow with them.
        var real = damage * TSMath.Clamp(realRatio, FP.Zero, 1);
        offDamage += damage - real;
        // A weight of 1, a crit of 30 and 100 of remaining defence make a chance of 0.3, so a roll
        // of 0.25 is a crit. The mark is never taken back here, so one crit marks the whole pass.
        if (TSMath.Min(1, critWeight * crit / left) >= critRoll)
        {
            real *= Row.GameTypeCritRatioDict.TryGetValue(Mode.Kind.LiveType, out var own) ? own : critFactor;
            numType = ENumType.ENT_Crit;
        }

        return real * InjuryFactor();
    }

    /// <summary>
    /// An increase of 0.2 against a decrease of 0.5 gives 0.7. The floor keeps a large decrease
    /// from turning damage into healing.
    /// </summary>
    private FP InjuryFactor() => TSMath.Max(1 + From.InjuryIncrease - To.InjuryDecrease, NConstValue.MinE);

    /// <summary>How much health the target has left: between players, what its side shares.</summary>
    private FP TargetHealth()
    {
        if (!Mode.IsPVP)
            return To.HP / To.OrigHP;

        return From.ActorSide == EActorSide.EAS_Attack
            ? Phase.CurDefenceHP / Phase.SumDefenceHP
            : Phase.CurAttackHP / Phase.SumAttackHP;
    }

    private void Leech(FP leech, FP damage)
    {
        // A higher target level lowers the share, and the cap keeps the healing from exceeding the
        // damage. A constant of 2, a leech of 50 and level 200 give half the damage.
        var healed = TSMath.Min(1, Parameters.BuffConst5 * leech / To.Level) * damage;
        if (healed > NConstValue.MinE)
            From.Leech(healed);
    }

    private FP TalentRatio() => FP.FromFloat(TalentDamage.Ratio(From, To, Mode.Kind));

    /// <summary>
    /// The attack is the field's and not that of From, so penetration, crits and injuries don't
    /// enter. Only units in AttackList are hurt.
    /// </summary>
    private void CalcTerrainDamage(ref BuffTotals totals, FP defence)
    {
        if (!Phase.ActorGroup.AttackList.Contains(To))
            return;

        var attack = NGlobal.MBattleField.GetTarrainAttack();
        totals.Damage = attack * attack / (attack + Parameters.BuffConst1 * defence) * V3;
    }

    /// <summary>Monsters have health of their own, all others share their side's.</summary>
    private static (FP Most, FP Now) HealthOf(NActor actor) => actor switch
    {
        { Type: EActorType.EAT_Monster } => (actor.OrigHP, actor.HP),
        { ActorSide: EActorSide.EAS_Attack } => (Phase.SumAttackHP, Phase.CurAttackHP),
        { ActorSide: EActorSide.EAS_Defence } => (Phase.SumDefenceHP, Phase.CurDefenceHP),
        _ => (FP.Zero, FP.Zero),
    };

    private static FP HealthLeft(NActor actor)
    {
        var (most, now) = HealthOf(actor);
        // A unit without any health to measure counts as full, which avoids a division by zero and
        // keeps low-health conditions from being met.
        return most > 0 ? now / most : 1;
    }

    /// <summary>Elements change the damage of the whole pass.</summary>
    private void CalculateAttributeDamage(ref BuffTotals totals)
    {
        var before = totals.Damage;
        var elements = NGlobal.ShenshouAgainstPropertyConfigList;
        if (elements.IsAgainstProperty((int)From.AttributeType, true, (int)To.AttributeType))
            totals.Damage *= 1 + From.AttributeDamageOffset;
        else if (elements.IsAgainstProperty((int)From.AttributeType, false, (int)To.AttributeType))
            totals.Damage /= 1 + To.AttributeDamageOffset;
        // A crit keeps its mark. The comparison stands before the factors below, so that only
        // elements can earn this one.
        if (totals.NumType == ENumType.ENT_Normal && totals.Damage > before)
            totals.NumType = ENumType.ENT_AttributeAdd;

        // Reductions divide, so they weaken damage without ever using it up: 0.25 leaves 80 of
        // 100.
        totals.Damage = totals.Damage * (1 + From.ActorTypeDamageAdd) * (1 + From.IndexDamageAdd)
            / (1 + To.ActorTypeDamageDerate) / (1 + To.IndexDamageDerate);
    }

    private void Credit(FP damage, FP cure)
    {
        if (From is NActorProp || damage.Raw == 0 && cure.Raw == 0)
            return;

        var record = NGlobal.MData.Of(From, From.ActorSide);
        record.DamageData += damage;
        record.CureData += cure;
    }

    /// <summary>Some units throw a part of the damage back, as long as it doesn't end them.</summary>
    private void Bounce(FP damage)
    {
        if (To.BuffQueue.GetExistBuff(EBT_BounceAttack) is not { } mirror || !From.Alive())
            return;

        damage *= Phase.PhaseInfo.DamageRatio;
        // With 200 damage and a DamageRatio of 1.5, the bearer must have more than 300 left. A
        // mirror with V1 at 0.2 then costs the source 60.
        if (HealthOf(To).Now - damage <= NConstValue.MinE)
            return;

        From.ChangeHP(new(-damage * mirror.V1));
        if (To is not NActorProp)
            NGlobal.MData.Of(To, To.ActorSide).DamageData += damage * mirror.V1;
    }

    /// <summary>Some units live on the damage they do.</summary>
    private void Recover(FP damage, bool weak)
    {
        if (From.BuffQueue.GetExistBuff(EBT_AttackRecovery) is not { } recovery)
            return;

        if (To.Type == EActorType.EAT_Hero)
            damage *= Phase.PhaseInfo.DamageRatio;
        if (weak)
            damage *= Parameters.BossWeakDamage;
        From.ChangeHP(new(damage * recovery.V1 / Mode.HealRatio));
        if (From is not NActorProp)
            NGlobal.MData.Of(From, From.ActorSide).CureData += damage * recovery.V1;
    }

    private void ModifyHeal(ref BuffTotals totals, FP before)
    {
        var more = FP.Zero;
        foreach (var buff in To.BuffQueue.BuffObjList)
        {
            if (buff.BuffType == EBT_ModifyHeal)
                more += buff.V1;
        }

        if (more.Raw == 0)
            return;

        // Only what this buff added is changed, not the healing of earlier ones in the pass. With
        // 100 before, 150 now and 0.2 more, the 50 becomes 60 and the total 160. Credit has
        // already recorded the 50, so only the extra 10 is added below.
        var share = totals.Cure - before;
        totals.Cure = share * (more + 1) + before;
        if (To is not NActorProp && more > 0)
            NGlobal.MData.Of(From, From.ActorSide).CureData += share * more;
    }
}
