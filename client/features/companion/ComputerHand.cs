namespace Client.Features;

/// <summary>
/// Aims and lets go as a player does, in the turns that belong to this device, so that the others see it come.
/// The direction is the one of the automatic battle.
/// </summary>
internal sealed class ComputerHand : Component
{
    private const double ThinkSeconds = 1.5, AimSeconds = 1.2;
    private const int Pull = 300;

    private double _began;
    private TSVector2? _drag;

    private static NManagerBattleField Field => NGlobal.MBattleField;
    private static NManagerPhase Phase => NGlobal.MPhase;

    private static NActorHero? MayAim =>
        Phase?.ActiveActor is NActorHero { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim } hero
        && !Field.IsControlState(EControlState.ECS_GAME | EControlState.ECS_GAMEEND) && !NGlobal.MGame.FairPVPMoveLock
        && Field.BattleFieldState.IsOwnTurn(Phase.ActiveIndex, hero.ActorSide == EActorSide.EAS_Attack) ? hero : null;

    protected override void Update()
    {
        if (MayAim is not { } hero)
        {
            _drag = null;
            return;
        }

        if (_drag is not { } drag)
        {
            _began = Time.Unscaled + ThinkSeconds;
            _drag = NManagerPhase.ProcessDir(Choose(hero)) * Pull;
            if (hero.CanASkill)
                (Field.BattleFieldState as NMultiPlayerState)?.RequestPushUseSkill();
            return;
        }

        double part = (Time.Unscaled - _began) / AimSeconds;
        if (part < 0)
            return;

        if (part < 1)
            Phase.Aim(drag * FP.FromDouble(part), TSVector2.zero);
        else
            Launch(drag);
    }

    /// <summary>The other end doesn't think along, so nothing may be drawn from the chance that both share.</summary>
    private static TSVector2 Choose(NActorHero hero)
    {
        var chance = NGlobal.CustomRandom;
        bool draws = chance.RealCalc;
        chance.RealCalc = false;
        var direction = NGlobal.MAI.DoAI(hero);
        chance.RealCalc = draws;
        return direction;
    }

    private void Launch(TSVector2 drag)
    {
        _drag = null;
        if (Field.BattleFieldState.TurnData is not { } turn)
        {
            Phase.Attack(drag);
            return;
        }

        turn.Aim(NManagerPhase.ProcessDir(drag), Phase.ActiveIndex);
        Field.BattleFieldState.SendTurn();
    }
}
