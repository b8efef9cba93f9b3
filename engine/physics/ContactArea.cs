using System.Numerics;

namespace Engine;

/// <summary>A flat box that notices when a <see cref="FallingBody"/> touches it.</summary>
public sealed class ContactArea : Component
{
    [Authored] public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Once in every fixed step in which they touch.</summary>
    public event Action? Touched;

    protected internal override void OnEnable() => Loop.Current.Part<List<ContactArea>>().Add(this);

    protected internal override void OnDisable() => Loop.Current.Part<List<ContactArea>>().Remove(this);

    internal void Meet(FallingBody body)
    {
        var place = Node.ToLocal(body.Node.Position);
        double beside = Math.Max(0, Math.Abs(place.X) - Size.X / 2), above = Math.Max(0, Math.Abs(place.Y) - Size.Y / 2);
        if (beside * beside + above * above < body.Radius * body.Radius)
            Touched?.Invoke();
    }
}
