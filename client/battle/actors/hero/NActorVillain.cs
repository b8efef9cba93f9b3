using System.Collections;

namespace Client.Battle;

/// <summary>A hero of the defending side.</summary>
public sealed class NActorVillain : NActorHero
{
    protected override void Init(NActorInfo info)
    {
        base.Init(info);
        OrigQuat = NConstValue.DefenceQuat;
        Looks.Face(RestDir);
    }

    public override IEnumerator Appear()
    {
        yield return base.Appear();
        Phase.DefenceAppearCount++;
    }
}
