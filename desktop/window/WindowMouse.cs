using System.Numerics;
using Raylib_cs;
using Mouse = Engine.Mouse;

namespace Desktop;

/// <summary>The mouse as the window's library finds it when asked, and what the counter heard in between.</summary>
internal sealed class WindowMouse(Canvas canvas)
{
    /// <summary>Where the button was pressed before the window showed it, if it ever will.</summary>
    private readonly Queue<Vector2> _unseen = new();

    /// <summary>Presses that the window showed before they were counted.</summary>
    private int _uncounted;

    /// <summary>Where the button was let go, if that is known: the mouse may be elsewhere by the time this is asked.</summary>
    private Vector2? _released;
    private bool _countsWheel;
    private bool _held;
    private bool _down;
    private Vector2 _at;

    /// <param name="counted">Null where nobody counts.</param>
    public void Read(PressCount? counted)
    {
        ReadWheel(counted?.Notches ?? 0);
        if (counted?.Released is { } released)
            _released = FromDesktop(released);
        ReadPresses(counted?.Presses, counted?.Held == true);
    }

    /// <summary>Goes by the counter as soon as that has heard of a wheel; not every X server tells it.</summary>
    private void ReadWheel(int notches)
    {
        _countsWheel |= notches != 0;
        float turned = _countsWheel ? notches : Raylib.GetMouseWheelMove();
        if (turned != 0 && Raylib.IsCursorOnScreen())
            Mouse.Turn(turned);
    }

    private void ReadPresses(Vector2[]? counted, bool isDown)
    {
        var at = ToScreen(Raylib.GetMousePosition());
        Mouse.Position = at;

        // Whoever pulls on after another window has come before hasn't let go, though this one hears so.
        bool held = Raylib.IsMouseButtonDown(MouseButton.Left) || _down && isDown && !Raylib.IsWindowFocused();

        // A button that was let go and pressed anew between two pictures seems to have been held all the time.
        bool begins = held && (!_held || _unseen.Count > 0);
        if (_down && (!held || begins))
        {
            if (_released is { } end && end != _at)
                Touches.Move(0, end);
            Touches.Release(0);
        }

        // Whatever was pressed and doesn't show was a click, but only at the next reading: the window may hear of it later than the counter.
        int clicks = held ? 0 : _unseen.Count;
        Count(counted);
        if (begins)
            clicks = _unseen.Count - 1;
        for (; clicks > 0 && _unseen.TryDequeue(out var place); clicks--)
            Click(place);

        if (begins)
            Begin(at);
        else if (_down && held && at != _at && _unseen.Count == 0)
            Touches.Move(0, _at = at);
        (_held, _down) = (held, held && _down);
    }

    private void Count(Vector2[]? presses)
    {
        if (presses is null || !Raylib.IsCursorOnScreen())
        {
            _unseen.Clear();
            _uncounted = 0;
            return;
        }

        foreach (var place in presses)
        {
            if (_uncounted > 0)
                _uncounted--;
            else
                _unseen.Enqueue(FromDesktop(place));
        }
    }

    private void Begin(Vector2 at)
    {
        _released = null;
        if (!_unseen.TryDequeue(out _at))
        {
            _uncounted++;
            _at = at;
        }

        _down = IsSeen(_at);
        if (_down)
            Touches.Press(0, _at);
    }

    private static void Click(Vector2 at)
    {
        if (!IsSeen(at))
            return;

        Touches.Press(0, at);
        Touches.Release(0);
    }

    /// <summary>Beside the picture lie things that nobody sees, such as the lobby's other islands.</summary>
    private static bool IsSeen(Vector2 at) => at.X >= 0 && at.X <= Screen.Width;

    /// <summary>From pixels of the whole screen.</summary>
    private Vector2 FromDesktop(Vector2 pixel) => ToScreen(pixel - Raylib.GetWindowPosition());

    /// <summary>From pixels, counted from the window's top, to the interface's units.</summary>
    private Vector2 ToScreen(Vector2 pixel)
    {
        var area = canvas.Window;
        return new(
            (pixel.X - area.X) * Screen.Width / area.Width,
            (area.Height - area.Y - pixel.Y) * Screen.Height / area.Height);
    }
}
