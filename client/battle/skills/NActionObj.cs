namespace Client.Battle;

/// <summary>
/// A bolt, ring or buff while it lasts: it is born, lives, ends, and a second later its object serves the next action.
/// </summary>
public abstract class NActionObj : Component
{
    private bool _ended;
    private bool _newAction;

    /// <summary>Who fired it; nobody while the object is free.</summary>
    public NActor? Owner { get; private set; }
    public NActor? To { get; private set; }
    public int FSkillID { get; private set; }

    /// <summary>What it fires while it lives and when it ends.</summary>
    public FollowUp[] Actions { get; private set; } = [];
    public FollowUp[] EndActions { get; private set; } = [];
    public FP ActionsDuration => Length(Actions);
    public FP EndActionsDuration => Length(EndActions);

    /// <summary>Its effects and sounds by moment, as its row writes them.</summary>
    public (string Effect, string Audio) Seen { get; private set; }

    public bool IsFree => Owner is null;
    public bool GetActionEnd => _ended;

    protected virtual TSVector EndPlace => Node.FixedPosition();
    protected ActionLooks Looks { get; private set; } = ActionLooks.None;
    protected static NManagerUpdate Clock => NGlobal.ManagerUpdate;

    /// <summary>The action ends; what follows from its end happens in its next step, and a second after that its object is free.</summary>
    public void ActionEnd(bool bNewAction)
    {
        if (IsFree || _ended)
            return;

        _ended = true;
        _newAction = bNewAction;
        Clock.StartCoroutine(FP.Zero, Die);
        Clock.StartViewTimer(1 + FP.DeltaTime, Free);
    }

    /// <summary>Turns what is seen of it.</summary>
    public void Face(TSVector2 direction) => Looks.Face(direction);

    protected void Begin(
        int fSkillID, NActor from, NActor? to, TSVector2 direction, (string Effect, string Audio) seen, int[]? actionIDs, int[]? endActionIDs)
    {
        Seen = seen;
        FSkillID = fSkillID;
        Owner = from;
        To = to;
        _ended = _newAction = false;
        Actions = FollowUp.Of(actionIDs);
        EndActions = FollowUp.Of(endActionIDs);
        Looks = NGlobal.BattleView.Dress(this);
        if (!direction.IsZero)
            Face(direction);
        Show("OnBorn");
        Show("OnLive");
    }

    protected virtual void Show(string moment) => Looks.Play(moment);

    protected virtual void Hide(string moment) => Looks.Stop(moment);

    protected virtual void Die()
    {
        Hide("OnBorn");
        Hide("OnLive");
        Show("OnDie");
        if (_newAction)
        {
            foreach (var follow in EndActions)
                NGlobal.MAction.OnFollowUp(FSkillID, follow, EndPlace, Owner!);
        }
    }

    private void Free()
    {
        Hide("OnDie");
        Looks.Remove();
        Looks = ActionLooks.None;
        Owner = To = null;
        Node.SetActive(false);
    }

    private static FP Length(FollowUp[] skills)
    {
        var sum = FP.Zero;
        foreach (var follow in skills)
            sum += follow.Skill.DelayTime + follow.Skill.Duration;
        return sum;
    }
}
