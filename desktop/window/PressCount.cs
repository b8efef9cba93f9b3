using System.Numerics;

namespace Desktop;

/// <param name="Presses">Those of the left button, in pixels of the whole screen.</param>
/// <param name="Released">Where a press of an earlier answer was let go.</param>
/// <param name="Notches">That the wheel was turned up, less those down.</param>
/// <param name="Held">The left button is down, whichever window has the mouse.</param>
internal readonly record struct PressCount(Press[] Presses, Vector2? Released, int Notches, bool Held);
