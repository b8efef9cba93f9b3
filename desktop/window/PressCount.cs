namespace Desktop;

/// <param name="Presses">Of the left button.</param>
/// <param name="Notches">That the wheel was turned up, less those down.</param>
internal readonly record struct PressCount(int Presses, int RightPresses, int Notches);
