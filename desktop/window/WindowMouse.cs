using System.Numerics;
using Raylib_cs;
using Mouse = Engine.Mouse;

namespace Desktop;

/// <summary>The mouse as the window's library finds it when asked, and what the counter heard in between.</summary>
internal sealed class WindowMouse(Canvas canvas)
{
    /// <summary>What was pressed before the window showed it, if it ever will.</summary>
    private readonly List<Press> _unseen = [];

    /// <summary>Presses that the window showed before they were counted.</summary>
    private int _uncounted;

    /// <summary>Where the press that the window shows has ended, if that is known: the mouse may be elsewhere by the time this is asked.</summary>
    private Vector2? _released;
    private bool _countsWheel;
    private bool _wasHere;
    private bool _held;
    private bool _down;
    private Vector2 _at;

    /// <param name="counted">Null where nobody counts.</param>
    public void Read(PressCount? counted)
    {
        ReadWheel(counted?.Notches ?? 0);
        if (counted?.Released is { } released)
            End(FromDesktop(released));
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

    private void ReadPresses(Press[]? counted, bool isDown)
    {
        var at = ToScreen(Raylib.GetMousePosition());
        Mouse.Position = at;

        // Whoever pulls on after another window has come before hasn't let go, though this one hears so.
        bool held = Raylib.IsMouseButtonDown(MouseButton.Left) || _down && isDown && !Raylib.IsWindowFocused();

        int known = _unseen.Count;
        Count(counted, held);

        // A button that was let go and pressed anew between two pictures seems to have been held all the time.
        bool begins = held && (!_held || known > 0);
        if (_down && (!held || begins))
        {
            // A counter that doesn't know yet will hear of it in a moment, so the mouse is still there.
            var end = _released ?? (counted is null ? _at : at);
            if (end != _at)
                Touches.Move(0, end);
            Touches.Release(0);
        }

        // Whatever was pressed and doesn't show was a click, but only at the next reading and once it has ended: the window may hear of it later than the counter.
        for (int clicks = begins ? _unseen.Count - 1 : held || isDown ? 0 : known; clicks > 0 && _unseen.Count > 0; clicks--)
            Click(Next());

        if (begins)
            Begin(at);
        else if (_down && held && at != _at && _unseen.Count == 0)
            Touches.Move(0, _at = at);
        (_held, _down) = (held, held && _down);
    }

    /// <summary>The last press that is known was let go, whether the window has shown it yet or not.</summary>
    private void End(Vector2 place)
    {
        if (_unseen is [.., var last])
            _unseen[^1] = last with { To = place };
        else
            _released = place;
    }

    /// <param name="held">The window shows a press.</param>
    private void Count(Press[]? presses, bool held)
    {
        bool wasHere = _wasHere;
        _wasHere = Raylib.IsCursorOnScreen();

        // A quick pull may have left the window since the last reading. Whoever presses another window turns to that.
        bool hasLeft = !_wasHere && !Raylib.IsWindowFocused();
        if (hasLeft)
            _unseen.Clear();

        // A click that closes another window is that one's, though the mouse is over this one by now.
        if (presses is null || hasLeft || !wasHere && !held)
        {
            _uncounted = 0;
            return;
        }

        foreach (var (from, to) in presses)
        {
            Vector2? end = to is { } place ? FromDesktop(place) : null;
            if (_uncounted > 0)
                (_uncounted, _released) = (_uncounted - 1, end);
            else
                _unseen.Add(new(FromDesktop(from), end));
        }
    }

    private void Begin(Vector2 at)
    {
        if (_unseen.Count == 0)
            _uncounted++;
        (_at, _released) = _unseen.Count > 0 ? Next() : new(at, null);
        _down = IsSeen(_at);
        if (_down)
            Touches.Press(0, _at);
    }

    /// <summary>A quick pull fits into one picture, too.</summary>
    private static void Click(Press press)
    {
        if (!IsSeen(press.From))
            return;

        Touches.Press(0, press.From);
        if (press.To is { } end && end != press.From)
            Touches.Move(0, end);
        Touches.Release(0);
    }

    private Press Next()
    {
        var press = _unseen[0];
        _unseen.RemoveAt(0);
        return press;
    }

    /// <summary>Beside the picture lie things that nobody sees, such as the lobby's other islands.</summary>
    private static bool IsSeen(Vector2 at) => at.X >= 0 && at.X <= Screen.Width && at.Y >= 0 && at.Y <= Screen.Height;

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
