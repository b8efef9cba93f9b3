using System.Numerics;

namespace Engine;

/// <summary>What a mouse does besides touching.</summary>
public static class Mouse
{
    private static MouseState State => Loop.Current.Part<MouseState>();

    /// <summary>Where it points, pressed or not; null without a mouse.</summary>
    public static Vector2? Position
    {
        get => State.Position;
        set => State.Position = value;
    }

    /// <summary>How far the wheel was turned in this frame, in notches; up is positive.</summary>
    public static float Wheel => State.Wheel;

    /// <summary>Shows in the next frame.</summary>
    public static void Turn(float notches) => State.Turned += notches;

    private sealed class MouseState
    {
        public MouseState() => Loop.Current.Every(Phase.Input, () => (Wheel, Turned) = (Turned, 0));

        public Vector2? Position { get; set; }
        public float Wheel { get; private set; }
        public float Turned { get; set; }
    }
}
