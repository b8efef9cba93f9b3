namespace Client.Battle;

/// <summary>A trial to try: all stand there at once, and it ends without a result.</summary>
public sealed class NPracticeTestState : NPracticeState
{
    protected override void RequestEndLevel(EBattleRes eBR) => View.BackToLobby(0);
}
