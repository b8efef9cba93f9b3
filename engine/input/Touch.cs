using System.Numerics;

namespace Engine;

/// <summary>A finger on the screen, or the mouse with its left button held, which has the id 0. It shows for one more frame after it was lifted.</summary>
public sealed class Touch(int id, Vector2 position)
{
    public int Id => id;
    public TouchPhase Phase { get; internal set; } = TouchPhase.Began;

    /// <summary>Where it went down, in interface units from the lower left.</summary>
    public Vector2 Start { get; } = position;

    public Vector2 Position { get; private set; } = position;

    /// <summary>The movement of this frame.</summary>
    public Vector2 Delta { get; private set; }

    /// <summary>The movement since it went down.</summary>
    public Vector2 Total => Position - Start;

    /// <summary>The farthest it has been from where it went down.</summary>
    public float Reach { get; private set; }

    /// <summary>A widget holds this touch, so gestures on the scene behind leave it alone.</summary>
    public bool Taken { get; set; }

    public bool IsDown => Phase < TouchPhase.Ended;

    internal void MoveTo(Vector2 position)
    {
        Delta += position - Position;
        Position = position;
        Reach = Math.Max(Reach, Total.Length());
        if (Delta != Vector2.Zero)
            Phase = TouchPhase.Moved;
    }

    internal void Rest()
    {
        Delta = Vector2.Zero;
        Phase = TouchPhase.Stationary;
    }
}
