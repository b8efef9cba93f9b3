using System.Numerics;
using Raylib_cs;
using Mouse = Engine.Mouse;

namespace Desktop;

/// <summary>Tells the engine what mouse, fingers and keyboard do.</summary>
internal sealed class WindowInput(Canvas canvas)
{
    private static readonly (KeyboardKey Code, Key Key)[] KnownKeys =
    [
        (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
    ];

    private bool _down;
    private Vector2 _at;

    public void Read()
    {
        ReadMouse();
        ReadKeys();
    }

    private void ReadMouse()
    {
        var at = ToScreen(Raylib.GetMousePosition());
        Mouse.Position = at;
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            Mouse.Turn(wheel);

        bool down = Raylib.IsMouseButtonDown(MouseButton.Left);
        if (down && !_down)
            Touches.Press(0, at);
        else if (down && at != _at)
            Touches.Move(0, at);
        else if (_down && !down)
            Touches.Release(0);
        (_down, _at) = (down, at);
    }

    private static void ReadKeys()
    {
        foreach (var (code, key) in KnownKeys)
        {
            if (Raylib.IsKeyPressed(code) || Raylib.IsKeyPressedRepeat(code))
                Keys.Press(key);
            if (Raylib.IsKeyReleased(code))
                Keys.Release(key);
        }

        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            Keys.Type(char.ConvertFromUtf32(letter));

        bool command = Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl) || Raylib.IsKeyDown(KeyboardKey.LeftSuper);
        if (command && Raylib.IsKeyPressed(KeyboardKey.V))
            Keys.Type(Raylib.GetClipboardText_());
    }

    /// <summary>From the window's own units, counted from its top, to the interface's.</summary>
    private Vector2 ToScreen(Vector2 place)
    {
        var scale = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight())
            / new Vector2(Math.Max(1, Raylib.GetScreenWidth()), Math.Max(1, Raylib.GetScreenHeight()));
        var pixel = place * scale;
        var area = canvas.Window;
        return new(
            (pixel.X - area.X) * Screen.Width / area.Width,
            (area.Height - pixel.Y) * Screen.Height / area.Height);
    }
}
