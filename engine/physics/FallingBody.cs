using System.Numerics;

namespace Engine;

/// <summary>A round body that falls on the interface. It goes through everything, but the areas it touches notice.</summary>
public sealed class FallingBody : Component
{
    private const float Gravity = 9.81f;

    [Authored] public float GravityScale { get; set; } = 1;

    /// <summary>In the units of the areas that it can touch.</summary>
    [Authored] public float Radius { get; set; }

    /// <summary>Only code moves it.</summary>
    [Authored] public bool IsKinematic { get; set; }

    /// <summary>A second, in the units of the world.</summary>
    public Vector2 Velocity { get; set; }

    protected internal override void FixedUpdate()
    {
        if (IsKinematic)
            return;

        Velocity -= new Vector2(0, Gravity * GravityScale * Time.FixedDelta);
        Node.Position += new Double3(Velocity.X, Velocity.Y, 0) * Time.FixedDelta;

        // Whoever is touched may leave.
        var areas = Loop.Current.Part<List<ContactArea>>();
        for (int i = areas.Count - 1; i >= 0; i--)
        {
            if (i < areas.Count)
                areas[i].Meet(this);
        }
    }
}
