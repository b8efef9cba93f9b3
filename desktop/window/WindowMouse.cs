using System.Numerics;
using Raylib_cs;
using Mouse = Engine.Mouse;

namespace Desktop;

/// <summary>The mouse as the window's library finds it when asked, and what the counter heard in between.</summary>
internal sealed class WindowMouse(Canvas canvas)
{
    private int _unseen;
    private bool _countsWheel;
    private bool _held;
    private bool _down;
    private Vector2 _at;

    /// <param name="counted">Null where nobody counts.</param>
    public void Read(PressCount? counted)
    {
        ReadWheel(counted?.Notches ?? 0);
        ReadPresses(counted?.Presses);
        if (counted?.RightPresses > 0 || Raylib.IsMouseButtonPressed(MouseButton.Right))
            Mouse.PressRight();
    }

    /// <summary>Goes by the counter as soon as that has heard of a wheel; not every X server tells it.</summary>
    private void ReadWheel(int notches)
    {
        _countsWheel |= notches != 0;
        float turned = _countsWheel ? notches : Raylib.GetMouseWheelMove();
        if (turned != 0 && Raylib.IsCursorOnScreen())
            Mouse.Turn(turned);
    }

    private void ReadPresses(int? counted)
    {
        var at = ToScreen(Raylib.GetMousePosition());
        Mouse.Position = at;
        // Beside the picture lie things that nobody sees, such as the lobby's other islands.
        bool held = Raylib.IsMouseButtonDown(MouseButton.Left), seen = at.X >= 0 && at.X <= Screen.Width;
        bool down = held && (_down || (seen && !_held));
        if (down && !_down)
            Touches.Press(0, at);
        else if (down && at != _at)
            Touches.Move(0, at);
        else if (_down && !down)
            Touches.Release(0);
        else if (!held && seen && _unseen > 0)
            Click(at);

        // Presses that haven't shown count as clicks at the next reading only, as the window may hear of them later than the counter.
        _unseen += counted ?? 0;
        if (held && !_held)
            _unseen--;
        if (counted is null || !Raylib.IsCursorOnScreen())
            _unseen = 0;
        (_held, _down, _at) = (held, down, at);
    }

    private void Click(Vector2 at)
    {
        Touches.Press(0, at);
        Touches.Release(0);
        _unseen = 0;
    }

    /// <summary>From pixels, counted from the window's top, to the interface's units.</summary>
    private Vector2 ToScreen(Vector2 pixel)
    {
        var area = canvas.Window;
        return new(
            (pixel.X - area.X) * Screen.Width / area.Width,
            (area.Height - area.Y - pixel.Y) * Screen.Height / area.Height);
    }
}
