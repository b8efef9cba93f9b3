/*
 * Plays the fall of a boss and its return. RefreshHP chooses between EAS_FalseDead, from which a
 * partner can raise it, and EAS_Dead. StateDead takes the guards along in the warm-up and, in the
 * final phase, ends the battle once no partner stands. CanSkill of a partner calls BossReborn,
 * which moves health from the partner to the fallen boss and enters EAS_RebornSkill.
 */
namespace Client.Battle;

/// <summary>How a boss falls, and how its partners raise it again.</summary>
public sealed partial class NActorBoss
{
    internal const string Revival = "vfx_g_fuhuo_01_Ancient";

    private const string WrongPhase = "Boss should be in boss EPT_BossWarmUp or EPT_BossFinal mode!";

    public override void Dead()
    {
        // While a partner stands, this fall only costs that partner the buffs of its alive skills;
        // the escape, the base's death and the hidden health bar wait for the last boss.
        if (Partners.FirstOrDefault(static other => !other.IsDead) is { } standing)
        {
            standing.LoseAliveBuffs();
            return;
        }

        if (Phase.CurPhaseType == EPhaseType.EPT_BossWarmUp)
        {
            BuffQueue.Clear();
            Looks.ClearEffects();
            Looks.Animate(EAnimState.EAS_Escape);
            Looks.PlayEffect("OnEscape");
            Looks.PlayAudio("OnEscape");
            // Leaves only after the warm-up's end time, so that the escape can be seen.
            Clock.StartViewTimer(Parameters.PhaseBossWarmUpEndTime, Leave);
        }
        else
        {
            base.Dead();
        }

        Looks.HideHealth();
        View.BloodShow();
    }

    /// <summary>It stands again, for everybody to see.</summary>
    public void BossRebornEffect()
    {
        SetVisible(true);
        Looks.Animate(EAnimState.EAS_Idle, force: true);
        Looks.PlayEffect("OnReborn", Revival);
    }

    protected override void StateFalseDead()
    {
        base.StateFalseDead();
        HideLife();
        // The warm-up shows no fall here; phases other than these two are logged as errors.
        if (Phase.CurPhaseType == EPhaseType.EPT_BossFinal)
            ShowFall();
        else if (Phase.CurPhaseType != EPhaseType.EPT_BossWarmUp)
            Log.Error(WrongPhase);
    }

    protected override void StateDead(NIntent? nParams)
    {
        base.StateDead(nParams);
        HideLife();
        switch (Phase.CurPhaseType)
        {
            case EPhaseType.EPT_BossWarmUp:
                foreach (var actor in Phase.ActorGroup.DefenceList)
                {
                    // Guards and falsely dead partners can't outlast the boss in the warm-up;
                    // other defenders stay.
                    if (actor is NActorGuard || actor.CurState == EActorState.EAS_FalseDead)
                        Fell(actor, null);
                }

                break;
            case EPhaseType.EPT_BossFinal:
                ShowFall();
                if (!PartnerStands)
                    EndBattle();
                break;
            default:
                Log.Error(WrongPhase);
                break;
        }
    }

    protected override void StateRebornSkill()
    {
        // The map decides whether the reborn skills play. The alive skills wait for the time these
        // take, or start after zero.
        var wait = Map?.Boss_Revive_Skill_Play == 1 ? ActionFSkillNow(_rebornSkills, needEnd: true) : FP.Zero;
        if (_aliveSkills.Count > 0)
            Clock.StartCoroutine(wait, () => ActionFSkillNow(_aliveSkills, needEnd: false));
    }

    protected override void DeadAnim()
    {
        // Doesn't call the base. In the final phase ShowFall has set the pose already.
        if (Phase.CurPhaseType == EPhaseType.EPT_BossWarmUp)
            Looks.Animate(EAnimState.EAS_Hit, force: true);
    }

    private static void Fell(NActor actor, NIntent? how)
    {
        // Health and bar go to zero first, and those already dead don't enter the state again, so
        // a second call changes nothing more.
        actor.HP = FP.Zero;
        actor.Looks.Health(FP.Zero);
        if (actor.CurState != EActorState.EAS_Dead)
            actor.SetState(EActorState.EAS_Dead, how);
    }

    /// <summary>A partner gives it half of its own health, unless it would fall of that itself.</summary>
    private void BossReborn()
    {
        // Half must be at least 1: a partner with 1.5 would give 0.75, so nothing happens.
        if (Partners.FirstOrDefault() is not { } partner || partner.HP / 2 < 1)
            return;

        // Never more than its own full health: from a partner with 900, a boss whose OrigHP is 300
        // gets 300 and not 450. The partner loses just that amount.
        var health = TSMath.Min(partner.HP / 2, OrigHP);
        partner.ChangeHP(new(-health, ENumType.ENT_Normal, EBuffType.EBT_PDamage));
        // Leaves EAS_FalseDead by plain assignment, before the healing; the skills start only with
        // SetState below.
        CurState = EActorState.EAS_RebornSkill;
        // Clears any remainder, so that the healing counts from zero.
        HP = FP.Zero;
        ChangeHP(new(health));
        ShedBuffs();
        BossRebornEffect();
        SetState(EActorState.EAS_RebornSkill);
        SetState(EActorState.EAS_Sleep);
        NBattleFieldState.ActionPhaseTalent(this);
    }

    /// <summary>
    /// Ends the buffs in this boss's queue that its alive skills could have given; actions without
    /// a buff are skipped.
    /// </summary>
    private void LoseAliveBuffs()
    {
        foreach (var skill in _aliveSkills)
        {
            foreach (var action in skill?.ActionInfos ?? [])
            {
                if (action.BuffInfo is { } buff)
                    BuffQueue.End(buff);
            }
        }
    }

    private void HideLife()
    {
        Looks.WeakPoints(WeakPoint, false);
        ShowLife(false);
    }

    private void ShowFall()
    {
        Looks.PlayEffect("OnMontage");
        Looks.PlayAudio("OnMontage");
        Looks.Speak(ESpeakType.ESpeak_BossDead);
        Looks.Animate(EAnimState.EAS_Lose);
    }

    /// <summary>With the last boss everybody on its side falls.</summary>
    private void EndBattle()
    {
        View.FinalBlow();
        var how = NIntent.With(("DeadWithBoss", true));

        // The second round reaches those whom the first one has called.
        for (int round = 0; round < 2; round++)
        {
            foreach (var actor in Phase.ActorGroup.DefenceList)
            {
                // The boss itself is already in its own StateDead.
                if (actor != this)
                    Fell(actor, how);
            }
        }

        foreach (var wall in NGlobal.BFBake.ActorScenes)
            wall.Active = false;
        NGlobal.MBattleField.SetControlState(EControlState.ECS_GAMEEND);
    }
}
