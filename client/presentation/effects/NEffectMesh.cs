/*
 * Restarts a clip with each play by stopping it first, and stops it the same way whether or not
 * the stop is immediate.
 */
namespace Client.Presentation;

/// <summary>Something that a clip moves.</summary>
public sealed class NEffectMesh : NEffect
{
    public override string ClassName => "EffectMesh";

    protected override void PlayEffect()
    {
        base.PlayEffect();
        Get<ClipPlayer>()?.Stop();
        Get<ClipPlayer>()?.Play();
    }

    protected override void StopEffect(bool bImmediate)
    {
        base.StopEffect(bImmediate);
        Get<ClipPlayer>()?.Stop();
    }
}
