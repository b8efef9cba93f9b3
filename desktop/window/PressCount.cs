using System.Numerics;

namespace Desktop;

/// <param name="Presses">Where the left button went down, in pixels of the whole screen.</param>
/// <param name="Notches">That the wheel was turned up, less those down.</param>
internal readonly record struct PressCount(Vector2[] Presses, int RightPresses, int Notches);
