using System.Numerics;

namespace Client.Features;

/// <summary>The bird: it hovers until the game begins, then it falls, and every tap lifts it.</summary>
public sealed class PlayerControl : Component
{
    private const float HoverHeight = 0.05f;
    private const float HoverTime = 1;
    private const float Weight = 0.2f;

    /// <summary>No tap lifts it out of sight.</summary>
    private const float Ceiling = 0.9f;

    [Authored] public FallingBody rig2d { get; set; } = null!;

    /// <summary>How fast a tap sends it up.</summary>
    [Authored] public float moveY { get; set; } = 1.3f;

    public bool isPlaying { get; set; }

    /// <summary>A finger went down in this frame.</summary>
    internal static bool Tapped => Pointer.Touch is { Phase: TouchPhase.Began };

    /// <summary>Waits in the air at its place.</summary>
    public void Hover(Double3 place)
    {
        Move.Stop(Node);
        Node.LocalPosition = place;
        (rig2d.IsKinematic, rig2d.GravityScale, rig2d.Velocity) = (true, 0, Vector2.Zero);
        Move.To(Node, Node.Position + new Double3(0, HoverHeight, 0), HoverTime).Wrap = Wrap.PingPong;
    }

    public void SetGravity()
    {
        Move.Stop(Node);
        rig2d.GravityScale = Weight;
        isPlaying = true;
    }

    protected override void Update()
    {
        if (isPlaying && Tapped && Node.Position.Y < Ceiling)
            rig2d.Velocity = new(0, moveY);
    }
}
