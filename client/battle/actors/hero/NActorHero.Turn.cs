using System.Collections;

namespace Client.Battle;

public partial class NActorHero
{
    private int _diffContacts;
    private TSVector2 _drag;

    /// <summary>The player wants the active skill for the next launch.</summary>
    public bool ClickASkill { get; set; }

    /// <summary>The next launch uses the active skill.</summary>
    public bool CanASkill { get; set; }

    public bool UsingASkill { get; private set; }

    /// <summary>A friend's touch has fired its skill in this turn already.</summary>
    public bool ReleaseFSkill { get; private set; }

    /// <summary>How far the active skill is charged.</summary>
    public virtual FP AngerValue => _origASkillCD.Raw == 0 ? 1 : 1 - (FP)ASkill.CD / _origASkillCD;

    public override int[] CurCDs
    {
        get => [ASkill.CD];
        set
        {
            ASkill.CD = value[0];
            ShowAnger(AngerValue);
        }
    }

    public override IEnumerator Appear()
    {
        yield return null;
        SetState(EActorState.EAS_Born);
        SetVisible(true);
    }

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
        if (CanASkill)
        {
            CanASkill = false;
            _diffContacts = 0;
        }
    }

    /// <summary>Arms the active skill if it was asked for and is charged.</summary>
    public bool PrepareASkill()
    {
        CanASkill = ASkill.CD <= 0 && ClickASkill && !Helpless;
        Looks.StopEffect("OnASkill", immediately: true);
        if (CanASkill)
            Looks.PlayEffect("OnASkill");
        return CanASkill;
    }

    public override bool CanSkill() => !Helpless && ASkill.CD < 1;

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
        Dir = vDir.Normalized;
        ResetProps();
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

        Phase.Dir(new(1, 1));
        Phase.Run(new(1, 1), bImmediate: false);
    }

    public override void CalculateTurn()
    {
        Looks.StopEffect("OnFocus");
        if (Phase.ActiveActor == this)
            ChangeAnger(AngerType.PerTurn);

        var group = Phase.ActorGroup;
        var beast = ActorSide == EActorSide.EAS_Attack ? group.ShenShou : group.EnemyShenShou;
        if (beast?.CanAction(this) != true)
        {
            base.CalculateTurn();
            return;
        }

        if (!IsDead)
            SetState(EActorState.EAS_Sleep);
        beast.SpwanHeroPosition = (Move as NMoveDynamic)?.ShenShouSpawnPos ?? Place;
        View.ChangeStageState(ActorSide == EActorSide.EAS_Attack ? EStageState.ESS_ShenShouTurn : EStageState.ESS_EnemyShenShouTurn);
        Clock.StartCoroutine(1, () => Clock.StartFlow(beast.Appear()));
    }

    public override void ChangeCD(FP change, int index)
    {
        if (index == 1)
            ASkill.CD = Math.Clamp(ASkill.CD + (int)change.AsDouble(), 0, (int)_origASkillCD.AsDouble());
        ShowAnger(AngerValue);
    }

    public override void ChangeAttribute(BattleAttribute attribute, FP change)
    {
        base.ChangeAttribute(attribute, change);
        if (attribute == BattleAttribute.Speed && Move is NMoveDynamic move)
            move.Speed = Speed;
    }

    public override void ShowLife(bool show)
    {
        base.ShowLife(show);
        if (GetAvatarLevel() <= 0)
            return;

        string decoration = $"OnDecorate{GetAvatarLevel()}";
        if (show)
            Looks.PlayEffect(decoration);
        else
            Looks.StopEffect(decoration);
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        SetState(EActorState.EAS_Sleep);
    }

    protected override void StateFrozen() => Looks.Animate(EAnimState.EAS_Aim);

    protected override void StateAim(NIntent? nParams)
    {
        if (LastState != EActorState.EAS_Aim)
        {
            Looks.PlayEffect("OnAim");
            Looks.PlayAudio("OnAim");
        }

        bool full = _drag.LengthSquared > Parameters.MinScreenDistance;
        ChangeDir(_drag.Normalized);
        View.ShowTrack(this, _drag, full);
        View.ShowHint(this, full && CanASkill);
        Looks.Animate(full ? EAnimState.EAS_Aim : EAnimState.EAS_Idle);
        Looks.Shake(full ? Parameters.ShakeAmplitude : FP.Zero);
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

    protected override void StateASkill()
    {
        EndAim();
        ShowASkillUI(false);
        _diffContacts = 0;
        SkillCountDict[ASkillIndex]++;
        Looks.PlayEffect(GetAvatarLevel() < 1 ? "OnFeature" : "OnFeatureEX");
        Looks.PlayAudio("OnFeature");
        Looks.PlayAudio("OnFeature2");
        Clock.StartCoroutine(Parameters.SpellTime, BeginASkill);
    }

    protected override void StateStand()
    {
        if (CanASkill)
            ASkill.ActionStand();
    }

    protected override void StateFirstAttack(NIntent? nParams) =>
        ASkill.ActionFirstAttack(nParams!.Value<NActor>("CPOwner"), nParams.Value<bool>("HitWeakPoint"));

    protected override void StateFSkill(NIntent? nParams)
    {
        if (Helpless)
        {
            ForceEndSkill();
        }
        else if (nParams?.Value("SkillType") is ESkillType.JSkill)
        {
            if (ActiveJSkill)
                Fire(JSkillIndex, PJSkillIndex, "OnStop");
            else
                ForceEndSkill();
        }
        else if (nParams?.Value("SkillType") is ESkillType.FSkill)
        {
            if (ActiveFSkill)
            {
                Fire(FSkillIndex, PFSkillIndex, "OnFSkill");
            }
            else
            {
                Looks.Animate(EAnimState.EAS_Skill01);
                DropAnger(AngerType.NoShenShou);
                SetState(EActorState.EAS_Sleep);
            }
        }

        ReleaseFSkill = true;
    }

    protected override void StateSleep(NIntent? nParams)
    {
        if (nParams?.Value<bool>("Force") == true)
        {
            Looks.StopEffect("OnFocus");
            EndAim();
            if (Phase.ActiveActor == this)
                ShowEnhanceUI(false);
        }
    }

    private void EndAim()
    {
        View.HideTrack(this);
        Looks.StopEffect("OnAim");
        Looks.Shake(FP.Zero);
    }

    private void BeginASkill()
    {
        UsingASkill = true;
        ActorGuide.PrepareAttack(CanASkill, (Move as NMoveDynamic)?.CrossPoints ?? []);
        ShowASkillUI(true);
        ASkill.BeginASkill();
        SetState(ASkill.StandSkill ? EActorState.EAS_Stand : EActorState.EAS_Run);
        ShowAnger(FP.Zero);
    }

    private void EndASkill()
    {
        if (ASkill.FirstAttackSkill && Move is NMoveDynamic move)
            move.Speed = Speed;
        UsingASkill = false;
        ASkill.CD = (int)_origASkillCD.AsDouble();
        ShowAnger(FP.Zero);
    }

    /// <summary>The run has ended.</summary>
    private void FinishCP()
    {
        Looks.StopEffect("OnRun");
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

    private void Fire(int own, int passive, string effect)
    {
        SkillCountDict[own]++;
        var skills = SADict[own]?.FSkills ?? [];
        if (ActivePSkill && SADict[passive] is { } added)
        {
            SkillCountDict[PSkillIndex]++;
            ActionFSkillNow(skills, added.FSkills);
        }
        else
        {
            ActionFSkillNow(skills, needEnd: true);
        }

        Looks.PlayEffect(effect);
        Looks.PlayAudio(effect);
    }

    private void ForceEndSkill()
    {
        Looks.Animate(EAnimState.EAS_Idle, force: true);
        Clock.StartCoroutine(1, CalculateTurn);
    }

    private void CalculateTrack(TSVector2 vDir)
    {
        if (Move is not NMoveDynamic move)
            return;

        ResetProps();
        var speed = Speed;
        if (CanASkill && ASkill.IsRange())
            speed *= 10;
        else if (CanASkill && ASkill.ASkillInfo?.StateFirstAttack != null)
            speed = TSMath.Min(speed, HeroInfo.StateFirstAttackSpeed);
        move.Speed = speed;
        move.CalculateTrack(vDir.Normalized, EActorType.EAT_Hero);
    }

    private static void ResetProps()
    {
        foreach (var prop in Phase.ActorGroup.PropList)
            prop.Reset();
    }

    private void ShowAnger(FP value) => View.SetHeroAttack(ActorIndex, value, ActorSide == Mode.ThisActorSide);
}
