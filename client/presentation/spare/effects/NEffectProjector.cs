/*
 * SetScale passes the effect's Scale on to each projector, as field of view and as orthographic
 * size; without projectors it does nothing.
 */
namespace Client.Presentation;

/// <summary>Marks on the ground.</summary>
public sealed class NEffectProjector : NEffect
{
    [Authored(Gathers = true, Optional = true)] public Projector[] Projs { get; set; } = [];

    public override string ClassName => "EffectProjector";

    protected override void SetScale()
    {
        foreach (var projector in Projs)
        {
            projector.FieldOfView = float.RadiansToDegrees(MathF.Atan2(10, Scale));
            projector.OrthoSize = Scale;
        }
    }
}
