/*
 * Replays a recorded team fight, with turns and data taken from Video. Enter runs the base's entry
 * before Video plays the stances from the start record. Every outcome shows the replay's end, and
 * the level exits without end data.
 */
namespace Client.Battle;

/// <summary>A fight between teams as it was fought before.</summary>
public sealed class NPVPVideoState : NPVPState
{
    public override void BeginTurn(NActor pActor) => Video.PlayDir(pActor);

    public override void SyncDataNow() => Video.PlayData();

    public override void WinUI(EBattleRes eBR) => View.ReplayEnded();

    public override bool LoseUI(EBattleRes eBR)
    {
        View.ReplayEnded();
        return false;
    }

    public override void QuitUI(EBattleRes eBR) => View.ReplayEnded();

    protected override void Enter()
    {
        base.Enter();
        Video.PlayStance(Record);
    }

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
