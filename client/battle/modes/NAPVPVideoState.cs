/*
 * Replays a recorded fight: turns and their data come from Video, and a win, a loss and a quit all
 * lead to View.ReplayEnded. The level's end then exits with no end data.
 */
namespace Client.Battle;

/// <summary>The first fight between players' three teams as it was fought before.</summary>
public sealed class NAPVPVideoState : NAPVPState
{
    public override void BeginTurn(NActor pActor) => Video.PlayDir(pActor);

    public override void SyncDataNow() => Video.PlayData();

    public override bool IsAfterAdjudgment()
    {
        if (Phase.DefenceLive && Phase.AttackLive)
            return true;

        // Here at least one side is dead. A living defence makes it a loss; if both are dead, the
        // attack still wins.
        Field.EndLevel(Phase.DefenceLive ? EBattleRes.EBR_Lose : EBattleRes.EBR_Win);
        return false;
    }

    public override void WinUI(EBattleRes eBR) => View.ReplayEnded();

    public override bool LoseUI(EBattleRes eBR)
    {
        View.ReplayEnded();
        return false;
    }

    public override void QuitUI(EBattleRes eBR) => View.ReplayEnded();

    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
