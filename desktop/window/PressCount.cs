using System.Numerics;

namespace Desktop;

/// <param name="Presses">Where the left button went down, in pixels of the whole screen.</param>
/// <param name="Released">Where it was let go last.</param>
/// <param name="Notches">That the wheel was turned up, less those down.</param>
/// <param name="Held">The left button is down, whichever window has the mouse.</param>
internal readonly record struct PressCount(Vector2[] Presses, Vector2? Released, int Notches, bool Held);
