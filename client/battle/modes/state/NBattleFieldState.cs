using System.Collections;

namespace Client.Battle;

/// <summary>
/// What the mode of a battle decides: who fights, how it begins, who aims, and where the result goes.
/// The battle asks; most modes change a few answers only.
/// </summary>
public abstract partial class NBattleFieldState : Component
{
    public LevelSceneData Record { get; private set; } = null!;
    public BattleKind Kind { get; private set; } = null!;
    public BattleRules Rules { get; protected set; } = null!;
    public NBattleFieldStateConfig BattleFieldStateConfig { get; private set; } = null!;
    public NVideo Video { get; private set; } = null!;

    /// <summary>The side of the player at this device.</summary>
    public EActorSide ThisActorSide { get; protected set; } = EActorSide.EAS_None;

    public EGameType GameType => Kind.Type;
    public bool IsPVE => Kind.IsPVE;
    public bool IsPVP => Kind.IsPVP;

    /// <summary>It was fought before, and its record tells what everybody does.</summary>
    public bool IsReplay => Kind.Replays != null;

    /// <summary>Several players fight here and now, together or against each other.</summary>
    public bool IsShared => Kind.IsShared;

    /// <summary>Two players fight here and now, each at a device of their own.</summary>
    public bool IsRealTime => IsShared && IsPVP;

    /// <summary>All who take part are ready to begin, and have the same data.</summary>
    public virtual bool PrepareAll => true;
    public virtual bool SyncDataAll => true;

    /// <summary>The battle is decided, but another device has to say so.</summary>
    public virtual bool AwaitsEnd => false;

    /// <summary>How much heals count.</summary>
    public virtual FP HealRatio => 1;

    /// <summary>The other team is down. Without a team nobody wins, even if there is no other one either.</summary>
    protected static bool AttackHasWon => !Phase.DefenceLive && (Phase.AttackLive || Phase.SumAttackHP > 0);

    protected static NParameterInfo Parameters => NGlobal.ParameterInfo;
    protected static NManagerBattleField Field => NGlobal.MBattleField;
    protected static NManagerPhase Phase => NGlobal.MPhase;
    protected static NManagerUpdate Clock => NGlobal.ManagerUpdate;
    protected static IBattleView View => NGlobal.BattleView;

    /// <summary>Puts the mode of a game type on a node.</summary>
    public static NBattleFieldState Create(EGameType type, Node parent)
    {
        var kind = BattleKinds.Of(type);
        var mode = kind.State();
        mode.Kind = kind;
        return new Node("BattleFieldState", parent).Add(mode);
    }

    public void Enter(LevelSceneData record)
    {
        Record = record;
        Rules = record.Rules ?? BattleRules.Chosen with { LevelID = record.levelid };
        NGlobal.CustomRandom.RealCalc = true;
        ThisActorSide = EActorSide.EAS_Attack;
        Video = new();
        BattleFieldStateConfig = new(this);
        BattleFieldStateConfig.InitVideo(Video);
        BattleFieldStateConfig.InitSideTurn(record.Replay?.Fight ?? 0);
        foreach (var hero in record.Charged)
            Carry(InstanceID(hero), health: 1, charge: 1);
        Enter();
    }

    public virtual void InitBattleField() { }

    /// <summary>Both teams stand on the field.</summary>
    public virtual void FinishBake() { }

    public virtual void RequestPrepare() { }

    public virtual void BeforePrepareAll() => CalculatePropPosition();

    public virtual void SyncDataNow()
    {
        if (IsReplay)
            Video.PlayData();
        else
            Video.RecordData();
    }

    /// <summary>Prepares a phase and tells how many seconds that takes.</summary>
    public virtual FP BeginPhase()
    {
        BattleFieldStateConfig.BeginPhaseAnim();
        if (IsPVE)
            AddTalents();
        return FP.Zero;
    }

    /// <summary>A hero may aim now.</summary>
    public virtual void BeginTurn(NActor pActor)
    {
        if (IsReplay)
        {
            Video.PlayDir(pActor);
            return;
        }

        foreach (var actor in Phase.ActorGroup.ActorList)
            actor.OnBeginTurn(pActor);
        AutoBattle(pActor);
    }

    /// <summary>A hero has been asked to take its turn, whether it could or not.</summary>
    public virtual void TurnStarted(NActor hero) { }

    public virtual void UpdateTurnCount(int iTurnCount)
    {
        if (Kind.ShowsTurns)
            View.UpdateTurnCount(iTurnCount);
    }

    /// <summary>True when the mode itself goes on from here.</summary>
    public virtual bool EndTurn() => false;

    /// <summary>The player lets a hero aim or go.</summary>
    public virtual void Aim(TSVector2 vDir) { }
    public virtual void Attack(TSVector2 vDir, bool bRun) { }

    /// <summary>A direction as the other players will read it, so that all launch in the same one.</summary>
    public virtual TSVector2 AsTold(TSVector2 direction) => direction;

    /// <summary>Whether the player at this device takes this turn.</summary>
    public virtual bool IsOwnTurn(int index, bool attack) => !IsRealTime || attack == (ThisActorSide == EActorSide.EAS_Attack);

    /// <summary>Whether the battle goes on; if not, its end is on its way.</summary>
    public virtual bool IsAfterAdjudgment()
    {
        if (IsPVP && AttackHasWon)
            Field.EndLevel(EBattleRes.EBR_Win);
        else if (!Phase.AttackLive)
            Field.EndLevel(EBattleRes.EBR_Lose);
        else
            return true;
        return false;
    }

    /// <summary>A boss has been hurt.</summary>
    public virtual void BossHurt(NActorBoss boss) { }

    protected virtual void Enter() { }
}
