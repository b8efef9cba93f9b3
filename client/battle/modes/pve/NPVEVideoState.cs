namespace Client.Battle;

/// <summary>A level as it was fought before.</summary>
public class NPVEVideoState : NPVEState
{
    protected override void RequestEndLevel(EBattleRes eBR) => ExitLevel(null);
}
