namespace Client.Battle;

/// <summary>What differs between game types but needs no mode of its own: openings, recording, speed and clocks.</summary>
public sealed class NBattleFieldStateConfig(NBattleFieldState mode)
{
    private readonly EGameType _type = mode.GameType;

    /// <summary>A lost battle opens the menu.</summary>
    public bool IsShowMenu => _type is EGameType.EGT_DemonTower or EGameType.EGT_GodRoad or EGameType.EGT_Cloister;

    /// <summary>The computer launches the heroes of both teams, or a record does.</summary>
    public bool IsWatched => _type is EGameType.EGT_CSSPVP or EGameType.EGT_CSMPVP or EGameType.EGT_PVP or EGameType.EGT_PVPVideo
        or EGameType.EGT_APVP or EGameType.EGT_APVPVideo;

    /// <summary>Each turn invites the player to aim.</summary>
    public bool InvitesAim => !IsWatched && _type is not (EGameType.EGT_Guide or EGameType.EGT_Ancient_PVP);

    /// <summary>The computer waits with its launches while the menu is open: no clock runs, and no other player is kept.</summary>
    public bool CanPause => !IsTimed && !mode.IsShared;

    /// <summary>A clock runs against both teams.</summary>
    private bool IsTimed => _type
        is EGameType.EGT_PVP or EGameType.EGT_MPVP or EGameType.EGT_APVP or EGameType.EGT_CSSPVP or EGameType.EGT_CSMPVP;

    /// <summary>Levels whose heroes run in, and whose monsters fall onto the field phase by phase.</summary>
    private bool HasRunIn => _type is >= EGameType.EGT_PVE and <= EGameType.EGT_PVETest;

    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void InitVideo(NVideo pVideo)
    {
        if (mode.IsReplay)
            pVideo.Play(mode.Record.Replay?.Data ?? "");
        else if (_type is EGameType.EGT_MakeDream or EGameType.EGT_PVP or EGameType.EGT_APVP)
            pVideo.Record();
    }

    public void InitSideTurn()
    {
        if (_type == EGameType.EGT_MPVP)
            return;

        // A replay begins as the battle did.
        bool attackFirst = _type switch
        {
            EGameType.EGT_PVP or EGameType.EGT_PVPVideo => Parameters.IsPVPAttackFirst,
            EGameType.EGT_APVP or EGameType.EGT_APVPVideo => Parameters.IsAPVPAttackFirsts.ElementAtOrDefault(mode.Record.Replay?.Fight ?? 0),
            _ => true,
        };
        NGlobal.BFTurnState.SetSideFirst(attackFirst ? EActorSide.EAS_Attack : EActorSide.EAS_Defence);
    }

    /// <summary>Starts the opening and tells how many seconds the battle waits for it.</summary>
    public FP BeginLevelAnim()
    {
        switch (_type)
        {
            case <= EGameType.EGT_PVETest:
                mode.RunIntoLevel();
                return mode.EnterLinear();
            case EGameType.EGT_Ancient_PVP:
                mode.RunIntoLevel();
                Fall(attack: false, neutral: true);
                return mode.EnterLinear();
            case EGameType.EGT_GodRoad or EGameType.EGT_Cloister or EGameType.EGT_HeroDemo:
                Fall(attack: true, neutral: false);
                return FP.Zero;
            case EGameType.EGT_PVENumModel or EGameType.EGT_PVEVideoTest or EGameType.EGT_PracticeTest or EGameType.EGT_PVPNumModel:
                AppearAtOnce();
                return FP.Zero;
            case EGameType.EGT_APVP or EGameType.EGT_APVPVideo:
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
        if (IsTimed)
            mode.BeginCheckTimer();
        else if (_type == EGameType.EGT_Practice)
            NGlobal.BattleView.InitTurn();

        Time.Scale = _type switch
        {
            EGameType.EGT_PVP or EGameType.EGT_PVPVideo or EGameType.EGT_CSSPVP or EGameType.EGT_CSMPVP => Parameters.PVPTimeScale.AsFloat(),
            EGameType.EGT_APVP or EGameType.EGT_APVPVideo => Parameters.APVPTimeScale.AsFloat(),
            EGameType.EGT_GuildPVE => 1,
            _ => NGlobal.BattleView.SpedUp ? Parameters.VIPHighSpeedUpRatio.AsFloat() : 1,
        };
    }

    public void BeginPhaseAnim()
    {
        if (HasRunIn)
            mode.AppearActors(NGlobal.MPhase.ActorGroup.DefenceList, bSimple: true, Parameters.PVEAppearIntervalTime);
        else if (mode.IsPVE)
            AppearAtOnce();
    }

    public void StateEndLevel()
    {
        Time.Scale = 1;
        if (IsTimed)
            mode.EndCheckTimer();
    }

    public void StateQuitLevel()
    {
        Time.Scale = 1;
        if (IsTimed || _type == EGameType.EGT_Fair_PVP)
            mode.EndCheckTimer();
    }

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
