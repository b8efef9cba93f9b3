using System.Collections;

namespace Client.Battle;

/// <summary>Three teams of either player meet one after the other. Whoever wins two of these fights has won the battle.</summary>
public class NAPVPState : NPVPState
{
    private const int TeamSize = 4;
    private const int Fights = 3;
    private const int Majority = 2;

    private static readonly OwnedCardInfo Nobody = new() { Id = NConstValue.EmptyActorID, ActorId = NConstValue.EmptyActorID };

    private readonly NSyncTimer _sinceFirst = new();
    private int _earlier;
    private bool _decided;
    private bool _over;

    /// <summary>Which of the fights it is, from 0.</summary>
    public int PhaseCount { get; private set; }

    /// <summary>For each fight that was decided, whether the attacker has won it.</summary>
    public List<bool> AttackWins { get; } = [];

    /// <summary>How each of them went.</summary>
    public APVPVideo Recorded { get; } = new();

    public TrioResult Summary => new(Record.Attacker, Record.Defender, [.. Enumerable.Range(0, Fights).Select(fight => new TrioRound(
        SideOf(EActorSide.EAS_Attack, fight), SideOf(EActorSide.EAS_Defence, fight), fight < AttackWins.Count ? AttackWins[fight] : null))]);

    public override FP HealRatio => Parameters.APVPHealRatio;

    private EBattleRes? Result =>
        AttackWins.Count(static won => won) == Majority ? EBattleRes.EBR_Win :
        AttackWins.Count(static won => !won) == Majority ? EBattleRes.EBR_Lose : null;

    public override IReadOnlyList<OwnedCardInfo> CardsOf(EActorSide side) => TeamOf(side, PhaseCount);

    public override IReadOnlyList<int> StancesOf(EActorSide side) =>
        base.StancesOf(side) is { Count: > 0 } all ? Team(side, PhaseCount, all, NConstValue.EmptyActorID) : [];

    public override OwnedShenShouInfo? BeastOf(EActorSide side) => BeastOf(side, PhaseCount);

    private TrioSide SideOf(EActorSide side, int fight) => new(TeamOf(side, fight), BeastOf(side, fight));

    public override FP BeginPhase()
    {
        base.BeginPhase();
        if (PhaseCount > 0 && Kind.IsRecorded)
            Video.SetRecordVideo(EVideoType.EVT_Record);
        Video.RecordStance(CurAttackStanceIndexs, CurDefenceStanceIndexs);
        Phase.AttackDeadSkillActive = Phase.DefenceDeadSkillActive = false;
        _decided = false;
        View.ShowTrioFight(Fight(), decided: false);
        Field.ControlState = EControlState.ECS_GAME;
        return PhaseCount == 0 ? Parameters.FirstAPVPPhaseWaitTime : Parameters.NextAPVPPhaseWaitTime;
    }

    /// <summary>Each fight has the whole time. The server counts from the first on.</summary>
    public override void BeginCheckTimer()
    {
        if (AttackWins.Count == 0)
            _sinceFirst.Start();
        _earlier = _sinceFirst.FromSyncToNow();
        // A pause between two fights has told the time of the one before.
        ElapsedTime = FP.Zero;
        base.BeginCheckTimer();
    }

    public override bool IsAfterAdjudgment()
    {
        if (_decided || _over)
            return false;
        if (Phase.DefenceLive && Phase.AttackLive)
            return true;

        Decide(AttackHasWon);
        if (Result is { } result)
        {
            _over = true;
            Clock.StartFlow(End(result));
        }
        else
        {
            NextFight();
        }

        return false;
    }

    /// <summary>Who leaves, or lets the time run out, loses the running fight only.</summary>
    public override bool CanEndLevel(bool bEndLevel)
    {
        if (!bEndLevel)
            Decide(attackWins: false);
        if (Result != null)
        {
            _over = true;
            return true;
        }

        if (!_decided)
            return true;

        NextFight();
        return false;
    }

    protected override void Enter()
    {
        NGlobal.BFTurnState.StateBeginPhase = BattleFieldStateConfig.SetSpeed;
        base.Enter();
    }

    /// <summary>Takes the teams of a later fight.</summary>
    protected void GoTo(int fight)
    {
        PhaseCount = fight;
        Rules = Rules with { PlayerTeam = (int)PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 + fight };
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.TrioEnd(this, eBR, ExitLevel);

    protected override void OnApplicationPause(bool paused) =>
        Field.Reports.SyncCompetitionTime(seconds => ElapsedTime = seconds - _earlier);

    private static IEnumerator End(EBattleRes result)
    {
        yield return Parameters.NextAPVPPhaseWaitTime;
        Field.EndLevel(result);
    }

    private OwnedShenShouInfo? BeastOf(EActorSide side, int fight) =>
        (side == EActorSide.EAS_Attack ? Record.shenShouInfo : Record.enemyShenShouInfo)?.ElementAtOrDefault(fight);

    private OwnedCardInfo[] TeamOf(EActorSide side, int fight) => Team(side, fight, base.CardsOf(side), Nobody);

    /// <summary>A fight's part of a list that holds all three teams one after the other.</summary>
    private T[] Team<T>(EActorSide side, int fight, IReadOnlyList<T> all, T nothing)
    {
        int[] sizes = side == EActorSide.EAS_Attack ? Record.AttackTeamCount : Record.DefenceTeamCount;
        int first = sizes.Take(fight).Sum();
        return [.. Enumerable.Range(0, TeamSize).Select(i => i < sizes[fight] ? all[first + i] : nothing)];
    }

    private void Decide(bool attackWins)
    {
        // Until a fight begins, the record is that of the one before.
        string record = _decided ? "" : Video.Text;
        AttackWins.Add(attackWins);
        Recorded.Videos.Add(new APVPPhaseVideo { LevelClear = attackWins, VideoData = record });
        Video.Stop();
        _decided = true;
        Time.Scale = 1;
        var fight = Fight();
        fight.Push("AttackWin", attackWins);
        Clock.StartViewTimer(Parameters.NextAPVPPhaseResult, () => View.ShowTrioFight(fight, decided: true));
    }

    /// <summary>The running fight, as the panels before and after it show it.</summary>
    private NIntent Fight()
    {
        int wins = AttackWins.Count(static won => won);
        return NIntent.With(
            ("PhaseCount", PhaseCount), ("AttackName", Record.Attacker?.Name ?? ""), ("DefenceName", Record.Defender?.Name ?? ""),
            ("AttackInfos", CurAttackInfoList), ("DefenceInfos", CurDefenceInfoList),
            ("AttackWinCount", wins), ("DefenceWinCount", AttackWins.Count - wins),
            ("ShenShouAttackInfos", BeastOf(EActorSide.EAS_Attack)), ("ShenShouDefenceInfos", BeastOf(EActorSide.EAS_Defence)));
    }

    private void NextFight()
    {
        GoTo(PhaseCount + 1);
        NGlobal.MGame.nowPlayerTeam = (PlayerTeamIndex)Rules.PlayerTeam;
        BattleFieldStateConfig.InitSideTurn(PhaseCount);
        NGlobal.BFTurnState.SetState(EBFTState.EBFTS_NextPVPPhase);
    }
}
