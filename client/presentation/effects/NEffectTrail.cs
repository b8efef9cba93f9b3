namespace Client.Presentation;

/// <summary>A ribbon behind whoever carries the effect. It begins anew with every use.</summary>
public sealed class NEffectTrail : NEffect
{
    [Authored] public float TrailTime { get; set; } = 0.5f;

    public override string ClassName => "EffectTrail";

    protected override void PlayEffect()
    {
        base.PlayEffect();
        foreach (var trail in Node.GetAllBelow<Trail>())
        {
            trail.Seconds = TrailTime;
            trail.Clear();
        }
    }
}
