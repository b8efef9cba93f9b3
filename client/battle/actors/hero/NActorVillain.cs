using System.Collections;

namespace Client.Battle;

/// <summary>A hero of the defending side. It looks at the attackers, and so do skills that have no other direction.</summary>
public sealed class NActorVillain : NActorHero
{
    protected override void Init(NActorInfo info)
    {
        base.Init(info);
        OrigQuat = NConstValue.DefenceQuat;
        ChangeDir(RestDir);
    }

    public override IEnumerator Appear()
    {
        yield return base.Appear();
        Phase.DefenceAppearCount++;
    }
}
