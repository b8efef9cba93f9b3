namespace Client.BattleView;

/// <summary>
/// Lets time run faster while nothing is left to see of a launch: when it has won already, and while the hero only creeps to a halt.
/// The battle takes the same steps.
/// </summary>
public sealed class RollOut : Component
{
    private const double ToVictory = 3;

    /// <summary>Seconds of the battle in which the last blow is seen.</summary>
    private const float LastBlow = 0.5f;

    /// <summary>From this speed on a hero creeps.</summary>
    private const double Creep = 2.5;

    private float _sinceWon;
    private double _usual = 1;
    private double _set = 1;

    public required NCameraEffect Eye { get; init; }

    protected override void Update()
    {
        bool won = NGlobal.MBattleField is { BattleFieldState.IsWon: true } && NGlobal.BFTurnState.BFTState == EBFTState.EBFTS_Attack;
        _sinceWon = won ? _sinceWon + Time.Delta : 0;
        if (Eye.IsSlow)
            return;

        // Somebody else has changed it.
        if (Time.Scale != _set)
            _usual = Time.Scale;
        Time.Scale = _set = _usual * (won ? _sinceWon > LastBlow ? ToVictory : 1 : Halt());
    }

    /// <summary>Grows while the hero slows down, so that he comes to rest at once but never seems to run faster again.</summary>
    private static double Halt()
    {
        if (NGlobal.MPhase?.ActiveActor is not { CurState: EActorState.EAS_Run, Move: NMoveDynamic { NextPoint: null or { Type: ECrossPointType.ECPT_End or ECrossPointType.ECPT_Scene } } move } hero
            || NGlobal.ManagerUpdate.UnderWay > 0 || NGlobal.MBattleField.BattleFieldState.IsShared)
        {
            return 1;
        }

        foreach (var other in NGlobal.MPhase.ActorGroup.ActorList)
        {
            if (other != hero && !other.IsDead && other.CurState != EActorState.EAS_Sleep)
                return 1;
        }

        return Math.Sqrt(Math.Max(1, Creep / Math.Max(0.1, move.Velocity.Length.AsFloat())));
    }
}
