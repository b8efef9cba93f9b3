/*
 * Takes its phases from the level, its time limit from the configuration, and reports the result
 * through Field.Reports. For each turn AutoBattle asks IsPlayed whether the computer acts; modes
 * override IsPlayed to change that, and RequestEndLevel to report elsewhere. Quitting runs the
 * same RequestEndLevel, unless a mode separates the two as NGodRoadState does.
 */
namespace Client.Battle;

/// <summary>The player's team against another player's, launched by the computer unless a mode lets the player aim.</summary>
public class NPVPState : NBattleFieldState
{
    public override FP HealRatio => Parameters.PVPHealRatio;

    public override void InitPhase() => SysPhaseInfos = PhasesOf(Level());

    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (!IsPlayed(pActor))
        {
            Field.ClearControlState(EControlState.ECS_GAME);
            return TSVector2.zero;
        }

        var direction = base.AutoBattle(pActor);
        Video.RecordDir(direction, pActor is NActorHero { CanASkill: true });
        return TSVector2.zero;
    }

    /// <summary>The computer launches this hero.</summary>
    protected virtual bool IsPlayed(NActor actor) => Kind.IsWatched || actor.ActorSide == EActorSide.EAS_Defence || Field.AutoBattle;

    protected override void Enter()
    {
        // A mode with another limit has to set it after base.Enter, as NPVPTestState does with
        // zero, or this line overwrites it.
        TimeLimit = FP.FromFloat(NGlobal.SysConfig.GetFloatValue("PVP_Time"));
        if (GameType == EGameType.EGT_PVP)
            Video.RecordStance(CurAttackStanceIndexs, CurDefenceStanceIndexs);
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.CompetitionEnd(this, eBR, ExitLevel);

    protected override void RequestQuitLevel(EBattleRes eBR) => RequestEndLevel(eBR);

    /// <summary>
    /// The answer replaces ElapsedTime instead of adding to it. NAPVPState overrides this, since
    /// there the seconds run from its first fight.
    /// </summary>
    protected override void OnApplicationPause(bool paused) =>
        Field.Reports.SyncCompetitionTime(seconds => ElapsedTime = seconds);
}
