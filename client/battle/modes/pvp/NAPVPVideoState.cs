namespace Client.Battle;

/// <summary>One of the fights between players' three teams as it was fought before.</summary>
public sealed class NAPVPVideoState : NAPVPState
{
    /// <summary>The record has only those of this fight.</summary>
    public override IReadOnlyList<int> StancesOf(EActorSide side) =>
        (side == EActorSide.EAS_Attack ? Record.playerCardStanceIndex : Record.enemyCardStanceIndex) ?? [];

    public override bool IsAfterAdjudgment()
    {
        if (Phase.DefenceLive && Phase.AttackLive)
            return true;

        Field.EndLevel(Phase.DefenceLive ? EBattleRes.EBR_Lose : EBattleRes.EBR_Win);
        return false;
    }

    /// <summary>No other fight follows.</summary>
    public override bool CanEndLevel(bool bEndLevel) => true;

    protected override void Enter()
    {
        if (Record.Replay is { Fight: > 0 and var fight })
            GoTo(fight);
        base.Enter();
        Video.PlayStance(Record);
    }

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
