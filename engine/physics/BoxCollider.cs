using System.Numerics;

namespace Engine;

/// <summary>A box that rays hit.</summary>
public sealed class BoxCollider : Component
{
    [Authored] public Vector3 Center { get; set; }
    [Authored] public Vector3 Size { get; set; } = Vector3.One;

    protected internal override void OnEnable() => Loop.Current.Part<List<BoxCollider>>().Add(this);

    protected internal override void OnDisable() => Loop.Current.Part<List<BoxCollider>>().Remove(this);

    /// <summary>How far along the ray the box begins; null when the ray misses it.</summary>
    internal float? Distance(Ray ray)
    {
        if (!Matrix4x4.Invert(Node.Matrix, out var toLocal))
            return null;

        // Lengths along the ray stay the same in the node's space as long as the direction isn't made a unit there.
        var from = (Vector3)Node.ToLocal(ray.Origin) - Center;
        var along = Vector3.TransformNormal(ray.Direction, toLocal);
        float enter = 0, leave = float.MaxValue;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = MathF.Abs(Size[axis]) / 2;
            if (along[axis] == 0)
            {
                if (MathF.Abs(from[axis]) > half)
                    return null;

                continue;
            }

            float one = (-half - from[axis]) / along[axis], other = (half - from[axis]) / along[axis];
            enter = MathF.Max(enter, MathF.Min(one, other));
            leave = MathF.Min(leave, MathF.Max(one, other));
        }

        return enter <= leave ? enter : null;
    }
}
