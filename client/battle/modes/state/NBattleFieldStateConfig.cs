namespace Client.Battle;

/// <summary>Carries out what the kind of a battle says of its opening, recording, speed and clock.</summary>
public sealed class NBattleFieldStateConfig(NBattleFieldState mode)
{
    private readonly BattleKind _kind = mode.Kind;

    /// <summary>A lost battle opens the menu.</summary>
    public bool IsShowMenu => _kind.IsShowMenu;

    /// <summary>Each turn invites the player to aim.</summary>
    public bool InvitesAim => _kind is { IsWatched: false, InvitesAim: true };

    /// <summary>The open menu stops the battle: it has no time limit, and no other player waits.</summary>
    public bool CanPause => _kind is { IsTimed: false, IsShared: false };

    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void InitVideo(NVideo pVideo)
    {
        if (mode.IsReplay)
            pVideo.SetRecordVideo(EVideoType.EVT_Play, mode.Record.Replay?.Data ?? "");
        else if (_kind.IsRecorded)
            pVideo.SetRecordVideo(EVideoType.EVT_Record);
    }

    /// <param name="fight">Which of several fights begins.</param>
    public void InitSideTurn(int fight) =>
        NGlobal.BFTurnState.SetSideFirst(_kind.AttackFirst(fight) ? EActorSide.EAS_Attack : EActorSide.EAS_Defence);

    /// <summary>Starts the opening and tells how many seconds the battle waits for it.</summary>
    public FP BeginLevelAnim()
    {
        switch (_kind.Opening)
        {
            case Opening.RunIn:
                mode.RunIntoLevel();
                return mode.EnterLinear();
            case Opening.RunAtOthers:
                mode.RunIntoLevel();
                Fall(attack: false, neutral: true);
                return mode.EnterLinear();
            case Opening.Fall:
                Fall(attack: true, neutral: false);
                return FP.Zero;
            case Opening.None:
                AppearAtOnce();
                return FP.Zero;
            case Opening.RotateOnce:
                Fall(attack: true, neutral: false);
                return mode is NAPVPVideoState or NAPVPState { PhaseCount: 0 } ? mode.EnterRotate() : FP.Zero;
            default:
                var length = mode.EnterRotate();
                Fall(attack: true, neutral: true);
                return length;
        }
    }

    public void AfterBeginLevelAnim()
    {
        if (_kind.IsTimed)
            mode.BeginCheckTimer();
        else if (_kind.ShowsTurns)
            NGlobal.BattleView.InitTurn();
        SetSpeed();
    }

    public void SetSpeed() =>
        Time.Scale = _kind.Speed?.Invoke().AsFloat() ?? (NGlobal.BattleView.SpedUp ? Parameters.VIPHighSpeedUpRatio.AsFloat() : 1);

    public void BeginPhaseAnim()
    {
        if (!mode.IsPVE)
            return;

        if (_kind.Opening == Opening.None)
            AppearAtOnce();
        else
            mode.AppearActors(NGlobal.MPhase.ActorGroup.DefenceList, bSimple: true, Parameters.PVEAppearIntervalTime);
    }

    public void StateEndLevel()
    {
        Time.Scale = 1;
        if (_kind.IsTimed)
            mode.EndCheckTimer();
    }

    public void StateQuitLevel() => StateEndLevel();

    private void Fall(bool attack, bool neutral)
    {
        var group = NGlobal.MPhase.ActorGroup;
        if (attack)
            mode.AppearActors(group.AttackList, bSimple: false, Parameters.PVPAppearIntervalTime);
        mode.AppearActors(group.DefenceList, bSimple: false, Parameters.PVPAppearIntervalTime);
        if (neutral)
            mode.AppearActors(group.NeutralList, bSimple: false, Parameters.PVPAppearIntervalTime);
    }

    /// <summary>Battles that nobody watches need no opening, but everybody must arrive.</summary>
    private static void AppearAtOnce()
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
        {
            if (actor.CurState == EActorState.EAS_None)
                NGlobal.ManagerUpdate.StartFlow(actor.Appear());
        }
    }
}
