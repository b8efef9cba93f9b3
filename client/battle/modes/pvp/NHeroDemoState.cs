namespace Client.Battle;

/// <summary>Lets a player try heroes before getting them. The computer plays the other side.</summary>
public class NHeroDemoState : NPVPState
{
    protected override void RequestEndLevel(EBattleRes eBR)
    {
        NGlobal.MGame.Testheroback = true;
        ExitLevel(null);
    }
}
