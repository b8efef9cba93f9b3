/*
 * Charges, arms and plays the hero's active skill and fires the skills set off by friends or by
 * the end of a run. PrepareASkill sets CanASkill, which the launch, the run and its end read until
 * ResetTurn clears it. StateASkill waits for the spell time, then BeginASkill sends the hero
 * standing or running, and EndASkill starts the wait again. StateFSkill passes both F and J skills
 * to Fire, and ForceEndSkill closes the turn where nothing can fire.
 */
namespace Client.Battle;

/// <summary>The active skill, which a hero charges and a player asks for, and those that friends and the end of a run set off.</summary>
public partial class NActorHero
{
    /// <summary>The player wants the active skill for the next launch.</summary>
    public bool ClickASkill { get; set; }

    /// <summary>The next launch uses the active skill.</summary>
    public bool CanASkill { get; set; }

    /// <summary>
    /// True from BeginASkill, after the spell time, until EndASkill or ResetTurn; StateRun then
    /// leaves out the usual sound.
    /// </summary>
    public bool UsingASkill { get; private set; }

    /// <summary>A friend's touch has fired its skill in this turn already.</summary>
    public bool ReleaseFSkill { get; private set; }

    /// <summary>How far the active skill is charged.</summary>
    public virtual FP AngerValue => _origASkillCD.Raw == 0 ? 1 : 1 - (FP)ASkill.CD / _origASkillCD;

    /// <summary>
    /// Holds one value, the active skill's wait. The setter reads value[0] without clamping, so the
    /// array must not be empty.
    /// </summary>
    public override int[] CurCDs
    {
        get => [ASkill.CD];
        set
        {
            ASkill.CD = value[0];
            ShowAnger(AngerValue);
        }
    }

    /// <summary>Arms the active skill if it was asked for and is charged.</summary>
    public bool PrepareASkill()
    {
        // A request alone isn't enough: the wait must be over and the hero able to act.
        CanASkill = ASkill.CD <= 0 && ClickASkill && !Helpless;
        Looks.StopEffect("OnASkill", immediately: true);
        if (CanASkill)
            Looks.PlayEffect("OnASkill");
        return CanASkill;
    }

    public override bool CanSkill() => !Helpless && ASkill.CD < 1;

    /// <summary>
    /// Only index 1 touches the wait; other indexes just redraw the charge. The change is cut to a
    /// whole number and the result held between 0 and the full wait: with a full wait of 6, 5 and a
    /// change of +4 give 6, while 3 and -5 give 0.
    /// </summary>
    public override void ChangeCD(FP change, int index)
    {
        if (index == 1)
            ASkill.CD = Math.Clamp(ASkill.CD + (int)change.AsDouble(), 0, (int)_origASkillCD.AsDouble());
        ShowAnger(AngerValue);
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

    /// <summary>
    /// The intent has to carry both CPOwner and HitWeakPoint.
    /// </summary>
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

        // Reached from each branch above, so a helpless hero and the end of a run count as well.
        ReleaseFSkill = true;
    }

    private void BeginASkill()
    {
        UsingASkill = true;
        ActorGuide.PrepareAttack(CanASkill, (Move as NMoveDynamic)?.CrossPoints ?? []);
        ShowASkillUI(true);
        ASkill.BeginASkill();
        SetState(ASkill.StandSkill ? EActorState.EAS_Stand : EActorState.EAS_Run);
        // Shows an empty charge while the skill still plays; the wait itself starts again only in
        // EndASkill.
        ShowAnger(FP.Zero);
    }

    private void EndASkill()
    {
        if (ASkill.FirstAttackSkill && Move is NMoveDynamic move)
            move.Speed = Speed;
        UsingASkill = false;
        // InitSkill may shorten the first wait by the mode's ratio, but here the full one returns.
        ASkill.CD = (int)_origASkillCD.AsDouble();
        ShowAnger(FP.Zero);
    }

    private void Fire(int own, int passive, string effect)
    {
        SkillCountDict[own]++;
        // A group that is null gives an empty list, so the passive part can still run by itself.
        var skills = SADict[own]?.FSkills ?? [];
        if (ActivePSkill && SADict[passive] is { } added)
        {
            // Counted under the common PSkillIndex, whether the added group is PF or PJ.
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

    private void ShowAnger(FP value) => View.SetHeroAttack(ActorIndex, value, ActorSide == Mode.ThisActorSide);
}
