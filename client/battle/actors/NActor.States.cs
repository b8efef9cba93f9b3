using System.Collections;

namespace Client.Battle;

public abstract partial class NActor
{
    private static readonly string[] LifeEffects = ["OnLive", "OnLive2", "OnLive3", "OnLive4"];

    public void SetState(EActorState state, NIntent? nParams = null)
    {
        LastState = CurState;
        CurState = state;
        SetState2(state, nParams);
    }

    /// <summary>Does what entering a state does, without being in it afterwards.</summary>
    public void SetState2(EActorState state, NIntent? nParams = null)
    {
        switch (state)
        {
            case EActorState.EAS_Born: StateBorn(); break;
            case EActorState.EAS_Idle: StateIdle(); break;
            case EActorState.EAS_Aim: StateAim(nParams); break;
            case EActorState.EAS_Run: StateRun(nParams); break;
            case EActorState.EAS_Hit: StateHit(nParams); break;
            case EActorState.EAS_FSkill: StateFSkill(nParams); break;
            case EActorState.EAS_ASkill: StateASkill(); break;
            case EActorState.EAS_FirstAttack: StateFirstAttack(nParams); break;
            case EActorState.EAS_Stand: StateStand(); break;
            case EActorState.EAS_Sleep: StateSleep(nParams); break;
            case EActorState.EAS_Dead: StateDead(nParams); break;
            case EActorState.EAS_FalseDead: StateFalseDead(); break;
            case EActorState.EAS_RebornSkill: StateRebornSkill(); break;
            case EActorState.EAS_Frozen: StateFrozen(); break;
        }
    }

    protected virtual void StateBorn()
    {
        Looks.PlayEffect("OnBorn");
        Looks.PlayAudio("OnBorn");
        ShowLife(true);
        Looks.PlayAudio("OnLive");
    }

    protected virtual void StateIdle() { }
    protected virtual void StateAim(NIntent? nParams) { }
    protected virtual void StateRun(NIntent? nParams) { }
    protected virtual void StateHit(NIntent? nParams) { }
    protected virtual void StateFSkill(NIntent? nParams) { }
    protected virtual void StateASkill() { }
    protected virtual void StateFirstAttack(NIntent? nParams) { }
    protected virtual void StateStand() { }
    protected virtual void StateSleep(NIntent? nParams) { }
    protected virtual void StateRebornSkill() { }
    protected virtual void StateFrozen() { }

    protected virtual void StateDead(NIntent? nParams)
    {
        if (_hasFired && nParams?.HaveKey("DeadWithBoss") == true)
            Clock.StopNeedCoroutine();
        Fall();
    }

    /// <summary>It looks dead, but may come back.</summary>
    protected virtual void StateFalseDead() => Fall();

    private void Fall()
    {
        BuffQueue.Clear();
        TellDeath();
        Looks.PlayEffect("OnDie2");
        Looks.PlayAudio("OnDie2");
    }

    /// <summary>The unit's way onto the field; whoever starts it goes on when it has ended.</summary>
    public virtual IEnumerator Appear()
    {
        yield return null;
    }

    public virtual void Reset()
    {
        CurState = LastState = EActorState.EAS_Sleep;
        ResetOrigPos();
    }

    public virtual void ResetTurn() => ResetOrigPos();

    public void ResetOrigPos() => OrigPos = Place;

    public virtual void StartTurn() { }

    /// <summary>A hero's turn begins.</summary>
    public virtual void OnBeginTurn(NActor actor) { }

    /// <summary>Ends the unit's part in the turn.</summary>
    public virtual void CalculateTurn()
    {
        if (!IsDead)
            SetState(EActorState.EAS_Sleep);
        NGlobal.BFTurnState.CalculateTurn(this);
    }

    /// <summary>Clears away what a fallen unit leaves.</summary>
    public virtual void Dead()
    {
        BuffQueue.Clear();
        Looks.ClearEffects();
        if (DropGoldCount >= 1 && Mode.Kind is { IsLesson: false, IsAncient: false })
            View.DropGold(this, DropGoldCount);
    }

    public void ChangeDir(TSVector2 vDir)
    {
        if (vDir == TSVector2.zero)
            return;

        Dir = vDir;
        Looks.Face(vDir);
    }

    public virtual void Teleport(TSVector2 vDir, TSVector vPos, FP fTweenTime)
    {
        ChangeDir(vDir.Normalized);
        NITween.MoveTo(Node, vPos, fTweenTime);
    }

    public void ScaleActor(FP scale)
    {
        Scale = scale;
        Looks.Swell(scale);
        if (Physx is NPhysxCircle circle)
            circle.Radius = Radius;
    }

    public void SetVisible(bool visible) => Looks.SetVisible(visible);

    /// <summary>Draws something with all that belongs to it in another group.</summary>
    public static void SetLayer(Node pParent, string sLayerName) => pParent.SetLayer(Layers.Of(sLayerName));

    /// <summary>Lets the model be seen once it has begun to move, or it would flash up in its pose of rest.</summary>
    protected void AppearSoon() => Clock.StartViewTimer(Parameters.BossDropAppearTime, () => SetVisible(true));

    /// <summary>Everything that surrounds a living unit.</summary>
    public virtual void ShowLife(bool show)
    {
        foreach (var key in LifeEffects)
        {
            if (show)
                Looks.PlayEffect(key);
            else
                Looks.StopEffect(key);
        }
    }

    /// <summary>Takes the unit off the field once its model has faded.</summary>
    protected void Leave()
    {
        BuffQueue.Unbind();
        Looks.Melt();
        Node.Destroy();
    }
}
