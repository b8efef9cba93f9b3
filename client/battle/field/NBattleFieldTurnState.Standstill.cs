namespace Client.Battle;

/// <summary>
/// Finds a turn that nothing can end any more, ends it by the rules and says what it waited for. Every unit has to report
/// the end of what it does, so one forgotten report would stop the battle for good.
/// </summary>
public sealed partial class NBattleFieldTurnState
{
    /// <summary>Two seconds in which nothing was pending at all.</summary>
    private const int LongestStandstill = 100;

    private int _still;

    protected override void FixedUpdate()
    {
        _still = StandsStill() ? _still + 1 : 0;
        if (_still < LongestStandstill)
            return;

        _still = 0;
        Log.Error($"A turn stood still in {BFTState} and is ended. It waited for {string.Join(", ", NotAsleep(Group).Select(static a => $"{a.Node.Name} in {a.CurState}"))}.");
        if (Phase.ActiveActor is not { } acting)
        {
            Field.EndLevel(EBattleRes.EBR_Lose);
            return;
        }

        foreach (var actor in NotAsleep(Group))
            actor.SetState(EActorState.EAS_Sleep);
        Field.ClearControlState(EControlState.ECS_GAMEEND);
        _calculating = true;
        _pendingCasters = 0;
        Clock.StartFlow(EndTurn(acting));
    }

    private bool StandsStill()
    {
        if (_alreadyEnd || Mode.AwaitsEnd || !Clock.Enabled || !Clock.Idle
            || BFTState is not (EBFTState.EBFTS_AttackTalk or EBFTState.EBFTS_Attack or EBFTState.EBFTS_DefenceTalk or EBFTState.EBFTS_Defence
                or EBFTState.EBFTS_Ring or EBFTState.EBFTS_Continue))
        {
            return false;
        }

        foreach (var actor in Group.ActorList)
        {
            if (actor.CurState == EActorState.EAS_Run)
                return false;
        }

        // Whoever may aim, here or at another device, has all the time there is.
        return Phase.ActiveActor is not { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim }
            || !Mode.IsShared && Mode.IsOwnTurn(Phase.ActiveIndex, Phase.ActiveActor.ActorSide == EActorSide.EAS_Attack)
                && Field.IsControlState(EControlState.ECS_GAME | EControlState.ECS_GAMEEND);
    }

    private static List<NActor> NotAsleep(NActorGroup group) =>
        ((List<NActor?>)[.. group.ActorList, group.ShenShou, group.EnemyShenShou]).OfType<NActor>()
            .Where(static a => !a.IsDead && a.CurState != EActorState.EAS_Sleep).ToList();
}
