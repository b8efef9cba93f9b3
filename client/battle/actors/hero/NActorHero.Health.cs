/*
 * Scales damage by the phase's ratio and healing by the mode's before the base class applies them,
 * then adds the scaled amount to the pool of the hero's side. Damage that leaves the hero standing
 * also feeds its charge and its display.
 */
namespace Client.Battle;

public partial class NActorHero
{
    protected override void Damage(HPChange change)
    {
        var ratio = Phase.PhaseInfo.DamageRatio;
        change = change with
        {
            Amount = change.Amount * ratio,
            POffDamage = change.POffDamage * ratio,
            MOffDamage = change.MOffDamage * ratio,
        };
        base.Damage(change);
        ChangePool(change.Amount);
        // The fatal blow is already in the pool by now. Only EAS_Dead stops here; a hero in
        // EAS_FalseDead goes on.
        if (CurState == EActorState.EAS_Dead)
            return;

        BearDamage += TSMath.Abs(change.Amount);
        Looks.Damage(change);
        View.AddCombo(change.Amount);
        if (PRealDamageRatio < 1 && change.POffDamage > NConstValue.MinE || MRealDamageRatio < 1 && change.MOffDamage > NConstValue.MinE)
            Looks.PlayEffect("OnOffDamage");
        if (Frozen)
            Looks.Animate(EAnimState.EAS_Aim);
        else if (CurState == EActorState.EAS_Sleep)
            Looks.Animate(EAnimState.EAS_Hit, force: true);

        ChangeAnger(AngerType.Hit);
        // The type check keeps out empty places, which are heroes by class too.
        if (Mode.IsPVP && Phase.ActiveActor is NActorHero { UsingASkill: false, Type: EActorType.EAT_Hero } attacker
            && attacker.HeroInfo.ChangeAngerDict.ContainsKey(AngerType.Attack2))
        {
            DropAnger(AngerType.Attack2);
        }
    }

    protected override void Heal(HPChange change)
    {
        change = change with { Amount = change.Amount * Mode.HealRatio };
        base.Heal(change);
        ChangePool(change.Amount);
        Looks.Heal(change.Amount);
    }

    /// <summary>Runs what a kind of charge does for this hero.</summary>
    public void ChangeAnger(int iType)
    {
        // No actions for this kind of charge means that nothing happens.
        if (AngerActions(iType) is { } actions)
            NGlobal.MAction.OnActions(actions, this);
    }

    private void ChangePool(FP amount)
    {
        if (ActorSide == EActorSide.EAS_Attack)
            Phase.ChangeAttackDamage += amount;
        else
            Phase.ChangeDefenceDamage += amount;
    }
}
