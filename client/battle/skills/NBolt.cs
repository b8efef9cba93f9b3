namespace Client.Battle;

/// <summary>A projectile.</summary>
public sealed class NBolt : NActionObj
{
    public void Init(int iFSkillID, NActor pFrom, NActor? pTo, NActor[] pActors, TSVector2 vDir, NBoltInfo pInfo)
    {
        Begin(iFSkillID, pFrom, pTo, vDir, (pInfo.Effect, pInfo.Audio), pInfo.ActionIDs, pInfo.NewActionIDs);
        var flying = Node.GetOrAdd<NActorBolt>();
        flying.InitBolt(this, pInfo, pActors);
        Clock.UnderWay++;

        flying.SetState(EActorState.EAS_Run, NIntent.With(("RunDir", vDir.Normalized)));
    }

    public void CollisionScene(TSVector2 vCollisionPos) => Looks.PlayAt("OnCollisionDie", vCollisionPos);

    /// <summary>Tells the clock that nothing of it is on its way any more.</summary>
    public void Landed() => Clock.UnderWay--;
}
