using System.Numerics;
using Raylib_cs;
using Mouse = Engine.Mouse;

namespace Desktop;

/// <summary>Tells the engine what mouse, fingers and keyboard do.</summary>
internal sealed class WindowInput(Canvas canvas) : IDisposable
{
    private static readonly Dictionary<KeyboardKey, Key> KnownKeys = new()
    {
        [KeyboardKey.Enter] = Key.Enter, [KeyboardKey.KpEnter] = Key.Enter, [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Backspace] = Key.Backspace, [KeyboardKey.Delete] = Key.Delete, [KeyboardKey.Tab] = Key.Tab,
        [KeyboardKey.Left] = Key.Left, [KeyboardKey.Right] = Key.Right, [KeyboardKey.Up] = Key.Up, [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Home] = Key.Home, [KeyboardKey.End] = Key.End,
        [KeyboardKey.W] = Key.W, [KeyboardKey.A] = Key.A, [KeyboardKey.S] = Key.S, [KeyboardKey.D] = Key.D,
    };

    private readonly PressCounter? _presses = PressCounter.Open();
    private int _unseen;
    private readonly HashSet<KeyboardKey> _kept = [];
    private int _composed;
    private bool _countsWheel;
    private bool _held;
    private bool _down;
    private Vector2 _at;

    public void Read()
    {
        var (presses, notches) = _presses?.Take() ?? default;
        Raylib.PollInputEvents();
        ReadWheel(notches);
        ReadMouse(presses);
        ReadKeys();
    }

    public void Dispose() => _presses?.Dispose();

    /// <summary>Goes by the counter as soon as that has heard of a wheel; not every X server tells it.</summary>
    private void ReadWheel(int notches)
    {
        _countsWheel |= notches != 0;
        float turned = _countsWheel ? notches : Raylib.GetMouseWheelMove();
        if (turned != 0 && Raylib.IsCursorOnScreen())
            Mouse.Turn(turned);
    }

    private void ReadMouse(int presses)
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
        _unseen += presses;
        if (held && !_held)
            _unseen--;
        if (_presses is null || !Raylib.IsCursorOnScreen())
            _unseen = 0;
        (_held, _down, _at) = (held, down, at);
    }

    private void Click(Vector2 at)
    {
        Touches.Press(0, at);
        Touches.Release(0);
        _unseen = 0;
    }

    private void ReadKeys()
    {
        int silent = 0;
        // The list has even those that are up again by now.
        for (var pressed = (KeyboardKey)Raylib.GetKeyPressed(); pressed != KeyboardKey.Null; pressed = (KeyboardKey)Raylib.GetKeyPressed())
        {
            Press(pressed);
            if (pressed < KeyboardKey.Escape && !IsCommand)
                silent++;
            if (Raylib.IsKeyUp(pressed))
                Release(pressed);
        }

        foreach (var code in KnownKeys.Keys)
        {
            if (Raylib.IsKeyPressedRepeat(code))
                Press(code);
            if (Raylib.IsKeyReleased(code))
                Release(code);
        }

        _composed += silent;
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
        {
            _composed = 0;
            Keys.Type(char.ConvertFromUtf32(letter));
        }
    }

    private static bool IsCommand =>
        Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl) || Raylib.IsKeyDown(KeyboardKey.LeftSuper);

    /// <summary>
    /// Letters that write nothing yet go into an input method, and so do the keys that correct or end them; the window's library
    /// tells of these all the same.
    /// </summary>
    private bool IsForInputMethod(KeyboardKey code)
    {
        if (_composed == 0 || code < KeyboardKey.Escape)
            return false;

        if (code == KeyboardKey.Backspace)
            _composed--;
        else if (code is KeyboardKey.Enter or KeyboardKey.Escape)
            _composed = 0;
        _kept.Add(code);
        return true;
    }

    private void Press(KeyboardKey code)
    {
        if (IsForInputMethod(code))
            return;

        bool alt = Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt);
        if (code == KeyboardKey.F11 || code == KeyboardKey.Enter && alt)
            Raylib.ToggleBorderlessWindowed();
        else if (code == KeyboardKey.V && IsCommand)
            Keys.Type(Raylib.GetClipboardText_());
        else if (KnownKeys.TryGetValue(code, out var key))
            Keys.Press(key);
    }

    private void Release(KeyboardKey code)
    {
        if (!_kept.Remove(code) && KnownKeys.TryGetValue(code, out var key))
            Keys.Release(key);
    }

    /// <summary>From pixels, counted from the window's top, to the interface's units.</summary>
    private Vector2 ToScreen(Vector2 pixel)
    {
        var area = canvas.Window;
        return new(
            (pixel.X - area.X) * Screen.Width / area.Width,
            (area.Height - pixel.Y) * Screen.Height / area.Height);
    }
}
