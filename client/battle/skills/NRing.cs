namespace Client.Battle;

/// <summary>An area left on the field; <see cref="NActorRing"/> is what the turns and the tracks see of it.</summary>
public sealed class NRing : NActionObj
{
    public void Init(int iFSkillID, NActor pFrom, NActor? pTo, NActor[] pActors, TSVector2 vDir, NRingInfo pInfo)
    {
        Begin(iFSkillID, pFrom, pTo, vDir, (pInfo.Effect, pInfo.Audio), pInfo.ActionIDs, pInfo.NewActionIDs);
        var ring = Node.GetOrAdd<NActorRing>();
        ring.InitRing(this, pInfo, pFrom, pActors);
        ring.SetState(EActorState.EAS_FSkill);
    }
}
