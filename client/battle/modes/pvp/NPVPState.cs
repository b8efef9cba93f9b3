
namespace Client.Battle;

/// <summary>The player's team against another player's, launched by the computer unless a mode lets the player aim.</summary>
public class NPVPState : NBattleFieldState
{
    public override FP HealRatio => Parameters.PVPHealRatio;

    public override void InitPhase() => SysPhaseInfos = PhasesOf(Level());

    /// <summary>The player launches the own team.</summary>
    protected virtual bool IsAimedByPlayer => false;

    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (IsAimedByPlayer && pActor.ActorSide == EActorSide.EAS_Attack && !NGlobal.MGame.AutoAttack)
        {
            Field.ClearControlState(EControlState.ECS_GAME);
            return TSVector2.zero;
        }

        var direction = base.AutoBattle(pActor);
        Video.RecordDir(direction, pActor is NActorHero { CanASkill: true });
        return TSVector2.zero;
    }

    protected override void Enter()
    {
        TimeLimit = FP.FromFloat(NGlobal.SysConfig.GetFloatValue("PVP_Time"));
        if (GameType == EGameType.EGT_PVP)
            Video.RecordStance(CurAttackStanceIndexs, CurDefenceStanceIndexs);
    }

    protected override void RequestEndLevel(EBattleRes eBR) => BattleReports.Current.CompetitionEnd(this, eBR, ExitLevel);

    protected override void RequestQuitLevel(EBattleRes eBR) => RequestEndLevel(eBR);

    protected override void OnApplicationPause(bool paused) =>
        BattleReports.Current.SyncCompetitionTime(seconds => ElapsedTime = seconds);
}
