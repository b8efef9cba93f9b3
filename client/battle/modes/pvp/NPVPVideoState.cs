namespace Client.Battle;

/// <summary>A fight between teams as it was fought before.</summary>
public sealed class NPVPVideoState : NPVPState
{
    protected override void Enter()
    {
        base.Enter();
        Video.PlayStance(Record);
    }

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
