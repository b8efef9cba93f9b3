/*
 * Carries out the buffs that change a unit's state or the battlefield instead of adding to the
 * totals. Act is the last resort of Apply, reached when no damage, healing or attribute case has
 * taken the kind, and a kind without a case here does nothing. Lasting states read Revert: the
 * normal run switches them on and the reverting run switches them off. What V1, V2 and V3 mean
 * differs from kind to kind. FireWhen also keeps a countdown in _interval between runs.
 */
using static Client.Config.EBuffType;

namespace Client.Battle;

public sealed partial class NBuffObj
{
    /// <summary>Kinds that act on the battle itself.</summary>
    private void Act()
    {
        switch (BuffType)
        {
            case EBT_Stun or EBT_Stun2 or EBT_Stun3:
                To.Stun = Holds();
                break;
            case EBT_Silence or EBT_Silence2:
                To.Silence = Holds();
                break;
            case EBT_Grounded or EBT_Grounded2 or EBT_AncientGrounded1:
                To.Grounded = Holds();
                break;
            case EBT_Charm or EBT_Charm2:
                To.Charm = Holds();
                break;
            case EBT_AncientFrozen1:
                To.Frozen = Holds();
                if (!To.Frozen)
                    To.Looks.Animate(EAnimState.EAS_Idle, force: true);
                break;
            case EBT_Bilnd:
                Blind();
                break;
            // A taunt on a barrier fails the guard, matches no other case and so has no effect.
            case EBT_Taunt or EBT_Taunt2 when To is not NActorBarrier:
                Taunt();
                break;
            case EBT_Move:
                To.Looks.Lift(V1, V2, V3, Row.Param4);
                break;
            case EBT_Teleport:
                Teleport();
                break;
            case EBT_Shake:
                NGlobal.BattleView.ShakeCamera(new(V1, V2, V3), Row.Param4);
                break;
            case EBT_Scene:
                WakeWalls();
                break;
            case EBT_Visible:
                Show(V1 > FP.Half);
                break;
            // The test is turned round compared with EBT_Visible, but the number reads the same: 0
            // hides the unit and 1 shows it. Stealth also switches the unit's Physx off and on.
            case EBT_Stealth:
                Hide(V1 <= FP.Half);
                break;
            case EBT_ChangeMonster when To is NActorMonster monster:
                NGlobal.BFBake.BakeChangeMonster(monster, Whole(V1));
                break;
            case EBT_ModifyScale when To is NActorMonster:
                To.Scaled = !Revert;
                To.ScaleActor(Revert ? 1 : V1);
                break;
            case EBT_DropAnger:
                DropAnger();
                break;
            case EBT_UseFSkill:
                UseFriend();
                break;
            case EBT_Beheaded:
                Behead();
                break;
            // The health that counts is that of From, not of the bearer, and it is the side's
            // shared health unless From is a monster.
            case EBT_LowBlood:
                FireWhen(HealthLeft(From) < V1);
                break;
            case EBT_HighBlood:
                FireWhen(HealthLeft(From) > V1);
                break;
            case EBT_SameSummon:
                if (SummonsOfBearer() >= V1)
                    FireSkill();
                break;
        }
    }

    /// <summary>A unit stays held as long as any buff of the same family lasts.</summary>
    private bool Holds()
    {
        if (!Revert)
            return true;

        // The buff that has run out no longer counts, since its TurnCount is below 1. If EBT_Stun
        // ends while EBT_Stun2 has a turn left, the unit stays stunned. A buff whose Buff is null
        // doesn't count either, as null is not equal to false.
        var family = BuffType.Family();
        return To.BuffQueue.BuffObjList.Exists(
            b => b.TurnCount >= 1 && b.Buff?.GetActionEnd == false && Array.IndexOf(family, b.BuffType) >= 0);
    }

    private void Show(bool visible)
    {
        To.SetVisible(visible);
        if (To is NActorHero)
            To.ShowLife(visible);
    }

    /// <summary>Nobody sees a hidden unit, and nothing touches it.</summary>
    private void Hide(bool hidden)
    {
        To.Physx?.Enabled = !hidden;
        Show(!hidden);
        if (!hidden)
            To.Looks.Animate(EAnimState.EAS_Idle, force: true);
    }

    /// <summary>Its numbers are those of the walls, counted from one.</summary>
    private void WakeWalls()
    {
        foreach (var number in (FP[])[V1, V2, V3, Row.Param4])
        {
            // With three scenes, 3 wakes the one at index 2, while 0 and 4 are skipped. Unused
            // numbers can therefore stay 0.
            if (Whole(number) is > 0 and var wall && wall <= NGlobal.BFBake.ActorScenes.Count)
                NGlobal.BFBake.ActorScenes[wall - 1].Active = true;
        }
    }

    private void Blind()
    {
        To.Bilnd = !Revert;
        if (Revert)
            return;

        var direction = NGlobal.CustomRandom.AIDirRnd;
        // The cut to a whole number keeps the turn in steps of 10: a roll of 0.5 gives 18 steps,
        // so 180, and 0.51 gives the same.
        To.BilndSkillDir = direction.Rotated(10 * (NGlobal.CustomRandom.FSkillDirRnd * 36).AsInt());
    }

    private void Taunt()
    {
        if (BuffType == EBT_Taunt)
        {
            To.Taunt = !Revert;
            To.TauntActor = Revert ? null : From;
        }
        else
        {
            To.Taunt2 = !Revert;
            To.TauntActor2 = Revert ? null : From;
        }

        // The two taunts are kept apart, so when one ends the other still holds. TauntActor2 goes
        // first, and the unit turns back to TauntActor once that one is cleared.
        var facing = To.TauntActor2 ?? To.TauntActor;
        if (facing.Alive())
            To.Looks.TurnTo(facing.FieldPlace - To.FieldPlace, Parameters.DirRotateTime);
        else
            To.Looks.TurnTo(To.RestDir, Parameters.DirRotateTime);
    }

    /// <summary>The source appears a little before the buff's place.</summary>
    private void Teleport()
    {
        var way = (Pos - From.Place).ToVector2();
        // The source is practically there already, and so short a way gives no usable direction.
        if (way.LengthSquared <= NConstValue.MaxE)
            return;

        var direction = way.Normalized;
        From.Teleport(direction, Pos - (direction * NConstValue.MaxE).ToVector(), V1);
    }

    private void DropAnger()
    {
        var heroes = Phase.ActorGroup.AttackList;
        // The share is cut to a whole number and the rest is lost: 10 among 4 heroes gives 2 each,
        // so 8 in all, and 3 among 4 gives none. Math.Max avoids a division by zero when the list
        // is empty.
        int each = Whole(V1 / Math.Max(1, heroes.Count));
        foreach (var hero in heroes)
        {
            for (int i = 0; i < each; i++)
                NGlobal.MDrop.DropAnger(AngerType.NoShenShou, From.Place, hero as NActorHero);
        }
    }

    private void UseFriend()
    {
        var side = Phase.ActorGroup.ListOf(Phase.ActiveActor?.ActorSide ?? EActorSide.EAS_Attack);
        int number = Whole(V1);
        // V1 counts the units of the active side from one. A number outside the list, or one that
        // names the bearer itself, calls nobody.
        if (number < 1 || number > side.Count || side[number - 1] == To)
            return;

        // Whoever is called like this uses the skill twice, other than a friend who was touched.
        var bag = NIntent.With(("SkillType", ESkillType.FSkill));
        side[number - 1].SetState(EActorState.EAS_FSkill, bag);
        side[number - 1].SetState(EActorState.EAS_FSkill, bag);
    }

    /// <summary>Ends whoever has little health left.</summary>
    private void Behead()
    {
        // A monster is judged by its own health and falls alone. For all others the shared health
        // of the side is judged and emptied, so the whole side is hit. With V1 at 0.2, a monster
        // with 200 of 1000 left falls and one with 201 stays.
        if (To.Type == EActorType.EAT_Monster)
        {
            if (To.IsDead || To.HP / To.OrigHP > V1)
                return;

            // A boss that only fell would be raised again by its partner.
            To.HP = FP.Zero;
            To.SetState(EActorState.EAS_Dead);
            To.EndSync();
        }
        else if (To.ActorSide == EActorSide.EAS_Attack && Phase.CurAttackHP / Phase.SumAttackHP <= V1)
        {
            Phase.SetCurAttackHP(FP.Zero);
        }
        else if (To.ActorSide == EActorSide.EAS_Defence && Phase.CurDefenceHP / Phase.SumDefenceHP <= V1)
        {
            Phase.SetCurDefenceHP(FP.Zero);
        }
    }

    /// <summary>Fires its skill if the condition is met and the last time is some runs ago.</summary>
    private void FireWhen(bool met)
    {
        // The countdown goes on even while the condition isn't met, because it is lowered before
        // met is looked at. It starts at 0, so the first run may fire. With V2 at 2, the two runs
        // after a shot are skipped and the third may fire again.
        if (--_interval >= 0 || !met)
            return;

        _interval = Whole(V2);
        FireSkill();
    }

    private void FireSkill()
    {
        // The skill may run the bearer's buffs, and this one has had its turn.
        Spell = _hasRun = true;
        NGlobal.MAction.OnFollowUp(Whole(V3), From.Place, From);
    }

    /// <summary>
    /// Summons are sought on the side of From, but only those made by the bearer count. Makers are
    /// compared by InstanceID.
    /// </summary>
    private int SummonsOfBearer() => Phase.ActorGroup.SummonsOf(From.ActorSide)
        .Count(summon => summon is NActorSummon { From: { } maker } && maker.InstanceID == To.InstanceID);

    /// <summary>
    /// The cast cuts toward zero, so 2.9 becomes 2.
    /// </summary>
    private static int Whole(FP value) => (int)value.AsDouble();
}
