/*
 * Takes a hero through its turn: start, aim, launch, run and end. StartTurn lets a free hero be
 * aimed, while a stunned, frozen or charmed one goes straight on to its outcome. ShowDir repeats
 * the preview and PrepareAttack launches; when the run is over, FinishCP either stops the active
 * skill or enters EAS_FSkill for the J skill. CalculateTurn closes the turn, or hands it to the
 * side's guardian beast. CanASkill, set before the launch, steers the track, the state entered and
 * the ending.
 */
using System.Collections;

namespace Client.Battle;

public partial class NActorHero
{
    /// <summary>How much farther than a run goes the track of a skill that strikes from afar.</summary>
    private const int RangeFactor = 10;

    /// <summary>
    /// Set back to zero when the active skill starts, and by ResetTurn after a turn in which it was
    /// armed.
    /// </summary>
    private int _diffContacts;
    /// <summary>
    /// The last pull, not normalized. ShowDir stores it before it enters EAS_Aim, because StateAim
    /// reads it from here and not from its intent.
    /// </summary>
    private TSVector2 _drag;

    public override IEnumerator Appear()
    {
        yield return null;
        SetState(EActorState.EAS_Born);
        SetVisible(true);
    }

    /// <summary>
    /// The order decides between ailments: a hero both stunned and charmed only ends its turn. A
    /// charmed one skips aim and run and goes directly to its J skill.
    /// </summary>
    public override void StartTurn()
    {
        if (Stun)
        {
            CalculateTurn();
        }
        else if (Frozen)
        {
            SetState(EActorState.EAS_Frozen);
            CalculateTurn();
        }
        else if (Charm)
        {
            SetState(EActorState.EAS_FSkill, NIntent.With(("SkillType", ESkillType.JSkill)));
        }
        else
        {
            // Move gets a copy of the actors as they stand at the start of this turn.
            Move?.Reset([.. Phase.ActorGroup.ActorList]);
            SetState(EActorState.EAS_Idle);
            Mode.BeginTurn(this);
            Looks.StopEffect("OnFocus", immediately: true);
            Looks.PlayEffect("OnFocus");
            Looks.PlayAudio("OnFocus");
        }
    }

    public override void ResetTurn()
    {
        base.ResetTurn();
        ReleaseFSkill = ClickASkill = UsingASkill = false;
        // The armed state has to last through the launch and the run, since StateStand and
        // FinishCP still ask for it.
        if (CanASkill)
        {
            CanASkill = false;
            _diffContacts = 0;
        }
    }

    /// <summary>Aims. A player's finger asks for it in every frame.</summary>
    public void ShowDir(TSVector2 vDir)
    {
        _drag = vDir;
        CalculateTrack(vDir);
        SetState(EActorState.EAS_Aim);
    }

    /// <summary>Launches the hero.</summary>
    public void PrepareAttack(TSVector2 vDir)
    {
        NGlobal.MBattleField.SetControlState(EControlState.ECS_GAME);

        // A launch computes its own track: previews and the number of frames spent aiming leave no trace.
        CalculateTrack(vDir);
        // StateRun hands Dir to Move, so it must be set before the state changes.
        Dir = vDir.Normalized;
        ResetProps();
        // CalculateTrack may have left Move with a stretched or capped speed. The run itself uses
        // the hero's own speed, or 0 if it is grounded.
        if (Move is NMoveDynamic move)
            move.Speed = Grounded ? 0 : Speed;
        Looks.StopEffect("OnASkill", immediately: true);
        SetState(CanASkill ? EActorState.EAS_ASkill : EActorState.EAS_Run);
    }

    /// <summary>Lets go of an aim that the other end gave up.</summary>
    public void CancelAction(bool bAttack)
    {
        if (CanASkill)
        {
            View.SyncUseSkill(ActorIndex, bAttack);
            Looks.StopEffect("OnASkill");
        }

        // Too short a pull for a launch.
        var slight = new TSVector2(1, 1);
        // The slight pull goes through Phase like any other.
        Phase.Dir(slight);
        Phase.Run(slight, bImmediate: false);
    }

    public override void CalculateTurn()
    {
        Looks.StopEffect("OnFocus");
        // Only the actor whose turn it is gains the charge of a turn, though others can get here
        // too, for instance through ForceEndSkill.
        if (Phase.ActiveActor == this)
            ChangeAnger(AngerType.PerTurn);

        var group = Phase.ActorGroup;
        var beast = ActorSide == EActorSide.EAS_Attack ? group.ShenShou : group.EnemyShenShou;
        // Without a beast the left side is null, which also differs from true, so the turn ends in
        // the usual way.
        if (beast?.CanAction(this) != true)
        {
            base.CalculateTurn();
            return;
        }

        if (!IsDead)
            SetState(EActorState.EAS_Sleep);
        // The beast appears where the track has set its place, or at the hero's own if Move isn't
        // dynamic.
        beast.SpwanHeroPosition = (Move as NMoveDynamic)?.ShenShouSpawnPos ?? Place;
        View.ChangeStageState(ActorSide == EActorSide.EAS_Attack ? EStageState.ESS_ShenShouTurn : EStageState.ESS_EnemyShenShouTurn);
        Clock.StartCoroutine(1, () => Clock.StartFlow(beast.Appear()));
    }

    public override void ChangeAttribute(BattleAttribute attribute, FP change)
    {
        base.ChangeAttribute(attribute, change);
        // Move keeps its own copy of the speed, which would otherwise stay at the old value during
        // a run.
        if (attribute == BattleAttribute.Speed && Move is NMoveDynamic move)
            move.Speed = Speed;
    }

    public override void ShowLife(bool show)
    {
        base.ShowLife(show);
        if (GetAvatarLevel() <= 0)
            return;

        // Each level above 0 has its own effect: level 2 plays OnDecorate2.
        string decoration = $"OnDecorate{GetAvatarLevel()}";
        if (show)
            Looks.PlayEffect(decoration);
        else
            Looks.StopEffect(decoration);
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        // Both sides of a fight between teams wear the same figures.
        if (Mode.IsPVP)
            Looks.EnhanceUIForever();
        SetState(EActorState.EAS_Sleep);
    }

    protected override void StateFrozen() => Looks.Animate(EAnimState.EAS_Aim);

    protected override void StateAim(NIntent? nParams)
    {
        // The state is entered again for each ShowDir, so effect and sound start only on the first
        // entry.
        if (LastState != EActorState.EAS_Aim)
        {
            Looks.PlayEffect("OnAim");
            Looks.PlayAudio("OnAim");
        }

        // The limit is compared with the squared length. If it were 100, a pull of (6, 8) would
        // give 36 + 64 = 100 and still not be full, since it has to be greater.
        bool full = _drag.LengthSquared > Parameters.MinScreenDistance;
        ChangeDir(_drag.Normalized);
        View.ShowTrack(this, _drag, full);
        View.ShowHint(this, full && CanASkill);
        Looks.Animate(full ? EAnimState.EAS_Aim : EAnimState.EAS_Idle);
        ShowEnhanceUI(full);
    }

    protected override void StateIdle()
    {
        EndAim();
        ShowEnhanceUI(false);
    }

    protected override void StateRun(NIntent? nParams)
    {
        EndAim();
        ShowEnhanceUI(false, ActorSide);
        Looks.PlayEffect("OnRun");
        if (!UsingASkill)
            Looks.PlayAudio("OnRun");
        (Move as NMoveDynamic)?.Run(Dir);
        Looks.Animate(EAnimState.EAS_Run);
    }

    protected override void StateSleep(NIntent? nParams)
    {
        // An ordinary sleep leaves the focus effect and the aim alone; only a forced one clears
        // them.
        if (nParams?.Value<bool>("Force") == true)
        {
            Looks.StopEffect("OnFocus");
            EndAim();
        }

        if (Phase.ActiveActor == this)
            ShowEnhanceUI(false);
    }

    /// <summary>
    /// Shared by the states that leave aiming: the active skill, idle, run and a forced sleep.
    /// </summary>
    private void EndAim()
    {
        View.HideTrack(this);
        Looks.StopEffect("OnAim");
        Looks.Shake(FP.Zero);
    }

    /// <summary>The run has ended.</summary>
    private void FinishCP()
    {
        Looks.StopEffect("OnRun");
        // The active skill puts the hero to sleep before its stop part runs; otherwise the J skill
        // follows and has to end the turn.
        if (CanASkill)
        {
            SetState(EActorState.EAS_Sleep);
            ASkill.ActionStop(this);
            Looks.Animate(EAnimState.EAS_Idle, force: true);
        }
        else
        {
            SetState(EActorState.EAS_FSkill, NIntent.With(("SkillType", ESkillType.JSkill)));
        }
    }

    /// <summary>
    /// Serves both preview and launch. It leaves its speed in Move, which PrepareAttack then
    /// replaces for the run.
    /// </summary>
    private void CalculateTrack(TSVector2 vDir)
    {
        if (Move is not NMoveDynamic move)
            return;

        ResetProps();
        // A ranged active skill stretches the track tenfold, so a speed of 30 gives 300. One with
        // a first-attack part is capped by StateFirstAttackSpeed instead, and range is tested
        // first.
        var speed = Speed;
        if (CanASkill && ASkill.IsRange())
            speed *= RangeFactor;
        else if (CanASkill && ASkill.ASkillInfo?.StateFirstAttack != null)
            speed = TSMath.Min(speed, HeroInfo.StateFirstAttackSpeed);
        move.Speed = speed;
        move.CalculateTrack(vDir.Normalized, EActorType.EAT_Hero);
    }

    /// <summary>
    /// Called before each track is computed and once more before the launch, so that the run meets
    /// the props in their reset state.
    /// </summary>
    private static void ResetProps()
    {
        foreach (var prop in Phase.ActorGroup.PropList)
            prop.Reset();
    }
}
