/*
 * Records each direction the computer picks before handing it on, and reports the level's end
 * through Field.Reports, with ExitLevel as the callback.
 */
namespace Client.Battle;

/// <summary>A level against monsters.</summary>
public class NPVEState : NBattleFieldState
{
    public override TSVector2 AutoBattle(NActor pActor)
    {
        if (!Field.AutoBattle)
        {
            Field.ClearControlState(EControlState.ECS_GAME);
            return TSVector2.zero;
        }

        var direction = base.AutoBattle(pActor);
        Video.RecordDir(direction, Phase.ActiveActor is NActorHero { CanASkill: true });
        return direction;
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.LevelEnd(this, eBR, ExitLevel);

    /// <summary>
    /// The call is virtual, so quitting runs a subclass's own ending too: NMakeDreamState saves its
    /// record here as well.
    /// </summary>
    protected override void RequestQuitLevel(EBattleRes eBR) => RequestEndLevel(eBR);
}
