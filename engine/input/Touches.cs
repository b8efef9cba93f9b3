using System.Numerics;

namespace Engine;

/// <summary>
/// The touches of this frame. The window, tours and tests tell about fingers here; it shows from the next frame's
/// <see cref="Phase.Input"/> on. Who joins that phase asks for <see cref="All"/> first, so that its turn comes later.
/// </summary>
public static class Touches
{
    private static TouchBoard Board => Loop.Current.Part<TouchBoard>();

    /// <summary>In the order in which they went down. A list as such, which every frame can walk through for nothing.</summary>
    public static List<Touch> All => Board.All;

    public static void Press(int id, Vector2 position) => Board.Tell(id, TouchPhase.Began, position);

    public static void Move(int id, Vector2 position) => Board.Tell(id, TouchPhase.Moved, position);

    public static void Release(int id) => Board.Tell(id, TouchPhase.Ended);
}
