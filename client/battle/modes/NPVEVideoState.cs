namespace Client.Battle;

/// <summary>A level as it was fought before.</summary>
public class NPVEVideoState : NPVEState
{
    public override void BeginTurn(NActor pActor) => Video.PlayDir(pActor);

    public override void SyncDataNow() => Video.PlayData();
}
