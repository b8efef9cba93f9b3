namespace Client.Battle;

/// <summary>The piece of which every skill is made: it picks its targets, turns its owner and sets off its actions.</summary>
public sealed partial class NFSkill(NActor owner, int id, NFSkillInfo row)
{
    private readonly EAnimState? _anim = row.Anim.Length > 0 ? Enum.Parse<EAnimState>(row.Anim) : null;

    public NActor Owner { get; } = owner;
    public int ID { get; } = id;
    public NFSkillInfo FSkillInfo { get; } = row;
    public NActionInfo[] ActionInfos { get; } = NFSkillInfo.String2ActionInfos(row.ActionInfo) ?? [];
    public FP DelayTime => FSkillInfo.DelayTime;
    public FP Duration => FSkillInfo.Duration;

    private static NManagerUpdate Clock => NGlobal.ManagerUpdate;

    /// <summary>Fires after some seconds, on the next step at the earliest.</summary>
    /// <param name="vStart">From where distances count.</param>
    /// <param name="pTo">Who was touched, if anybody.</param>
    public void Action(TSVector vStart, FP fWaitTime, NActor? pTo, bool weak) =>
        Clock.StartCoroutine(fWaitTime, () => Act(vStart, pTo, weak, mayMove: true), needStop: true);

    /// <summary>Fires at once and from where it stands, as the last thing of a side whose health is used up.</summary>
    public void PDSkillAction(TSVector vStart) => Act(vStart, null, weak: false, mayMove: false);

    private void Act(TSVector vStart, NActor? pTo, bool weak, bool mayMove)
    {
        if (!Owner.Alive())
            return;

        var choice = Filter(FSkillInfo, vStart, Owner, pTo is null ? [] : [pTo]);
        var direction = choice.Direction(FSkillInfo, vStart, Owner);
        Turn(direction);
        if (_anim is { } anim)
            Owner.Looks.Animate(anim, force: true);
        else if (Owner.CurState != EActorState.EAS_Run)
            Owner.Looks.Animate(EAnimState.EAS_Idle);
        Owner.Looks.PlaySkill(FSkillInfo, direction);

        if (mayMove && FSkillInfo.RootMotion && choice.Target is { } target)
        {
            var gap = choice.Distance - Owner.Radius - target.Radius;
            if (gap > 0)
            {
                RunUp(direction, gap, () => SetOff(pTo ?? target, choice, direction, weak));
                return;
            }
        }

        SetOff(pTo ?? choice.Target, choice, direction, weak);
    }

    private void SetOff(NActor? to, Choice choice, TSVector2 direction, bool weak) =>
        NGlobal.MAction.OnActions(ID, Owner.Place, Owner, to, [.. choice.Actors], direction, ActionInfos, weak);

    private void Turn(TSVector2 direction)
    {
        // A wall answers from where it lies, and its lights lie along it.
        if (Owner is NActorScene)
            return;

        bool forced = Owner.Charm && !Ignores(FSkillInfo, EBuffType.EBT_Charm) || IsTaunted(FSkillInfo, Owner);
        var face = forced ? direction : FSkillInfo.FaceDirType switch
        {
            EFaceDirType.EFDT_Custom when FSkillInfo.FaceDir is [var x, var y, ..] => new TSVector2(x, y),
            EFaceDirType.EFDT_FSkill => direction,
            _ => TSVector2.zero,
        };
        if (face.IsZero)
        {
            Owner.ChangeDir(direction);
            return;
        }

        face = face.Normalized;
        var time = NGlobal.ParameterInfo.DirRotateTime;
        Owner.Looks.TurnTo(face, time);
        if (Owner is not NActorHero)
        {
            if (Owner.Taunt)
                return;

            Owner.Looks.TurnTo(Owner.RestDir, time, after: time + Duration);
        }

        Owner.Dir = face;
    }

    /// <summary>Runs up to the target, acts there, stays a moment and goes home.</summary>
    private void RunUp(TSVector2 direction, FP gap, Callback act)
    {
        Owner.ResetOrigPos();
        var home = Owner.OrigPos;
        var there = FSkillInfo.RootMotionDelay + FSkillInfo.RootMotionForwardTime;
        NITween.MoveTo(Owner.Node, home + (direction * gap).ToVector(), FSkillInfo.RootMotionForwardTime, FSkillInfo.RootMotionDelay);
        Clock.StartCoroutine(there, () => Clock.StartCoroutine(FSkillInfo.RootMotionStay, () =>
        {
            if (!Owner.Alive())
                return;

            NITween.MoveTo(Owner.Node, home, FSkillInfo.RootMotionBackwardTime);
            if (FSkillInfo.RootMotionBackWard)
                Owner.Looks.TurnTo(-Owner.Dir, FP.Half);
        }));
        Clock.StartCoroutine(there, act, needStop: true);
    }
}
