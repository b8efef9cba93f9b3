using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>The keyboard: letters, keys that the game knows, and those that every program on a desktop understands.</summary>
internal sealed class WindowKeys
{
    private static readonly Dictionary<KeyboardKey, Key> KnownKeys = new()
    {
        [KeyboardKey.Enter] = Key.Enter, [KeyboardKey.KpEnter] = Key.Enter, [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Backspace] = Key.Backspace, [KeyboardKey.Delete] = Key.Delete, [KeyboardKey.Tab] = Key.Tab,
        [KeyboardKey.Left] = Key.Left, [KeyboardKey.Right] = Key.Right, [KeyboardKey.Up] = Key.Up, [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Home] = Key.Home, [KeyboardKey.End] = Key.End,
        [KeyboardKey.LeftShift] = Key.Shift, [KeyboardKey.RightShift] = Key.Shift,
        [KeyboardKey.W] = Key.W, [KeyboardKey.A] = Key.A, [KeyboardKey.S] = Key.S, [KeyboardKey.D] = Key.D,
    };

    private static readonly Dictionary<KeyboardKey, Key> Commands = new()
    {
        [KeyboardKey.A] = Key.MarkAll, [KeyboardKey.C] = Key.Copy, [KeyboardKey.X] = Key.Cut,
    };

    private static readonly KeyboardKey[] Modifiers =
    [
        KeyboardKey.LeftControl, KeyboardKey.RightControl, KeyboardKey.LeftSuper, KeyboardKey.RightSuper,
        KeyboardKey.LeftAlt, KeyboardKey.RightAlt, KeyboardKey.LeftShift, KeyboardKey.RightShift,
    ];

    private readonly InputMethod _method = new();

    /// <summary>Modifiers that were held at the last reading, and maybe for a part of the time since.</summary>
    private readonly HashSet<KeyboardKey> _held = [];

    /// <summary>What went down since the last reading, in order; some of it may be up again.</summary>
    private readonly List<KeyboardKey> _pressed = [];

    /// <summary>An input method offers words for the field that is written in.</summary>
    public bool IsComposing => _method.IsComposing && IsWriting;

    private static bool IsWriting => Pointer.Selected?.Get<Input>() != null;

    private bool IsCommand => IsDown(KeyboardKey.LeftControl, KeyboardKey.RightControl) || IsDown(KeyboardKey.LeftSuper, KeyboardKey.RightSuper);

    private bool HoldsAlt => IsDown(KeyboardKey.LeftAlt, KeyboardKey.RightAlt);

    public void Read()
    {
        // What was written comes first: quick typists press Enter right after the last letter.
        bool wrote = false;
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
        {
            wrote = true;
            // Remote desktops send smileys in halves, which are no letters.
            if (Rune.IsValid(letter))
                Keys.Type(char.ConvertFromUtf32(letter));
        }

        _method.Begin(wrote);
        for (int pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
            _pressed.Add((KeyboardKey)pressed);
        foreach (var code in _pressed)
            Press(code);
        foreach (var code in _pressed)
        {
            if (Raylib.IsKeyUp(code))
                Release(code);
        }

        _pressed.Clear();
        _held.Clear();
        foreach (var code in Modifiers)
        {
            if (Raylib.IsKeyDown(code))
                _held.Add(code);
        }

        foreach (var code in KnownKeys.Keys)
        {
            if (Raylib.IsKeyPressedRepeat(code))
                Press(code);
            if (Raylib.IsKeyReleased(code))
                Release(code);
        }

        _method.End(isOver: wrote || !IsWriting);
    }

    private bool IsDown(KeyboardKey left, KeyboardKey right) => IsDown(left) || IsDown(right);

    private bool IsDown(KeyboardKey modifier) => _held.Contains(modifier) || _pressed.Contains(modifier);

    private void Press(KeyboardKey code)
    {
        if (!IsCommand && !HoldsAlt && _method.Takes(code))
            return;

        if (code == KeyboardKey.F11 || code == KeyboardKey.Enter && HoldsAlt)
            Raylib.ToggleBorderlessWindowed();
        else if (code == KeyboardKey.V && IsCommand || code == KeyboardKey.Insert && IsDown(KeyboardKey.LeftShift, KeyboardKey.RightShift))
            Keys.Type(Raylib.GetClipboardText_());
        else if (IsCommand && Commands.TryGetValue(code, out var command))
            Keys.Strike(command);
        else if (!(IsWriting && code < KeyboardKey.Escape) && KnownKeys.TryGetValue(code, out var key))
            Keys.Press(key);
    }

    private void Release(KeyboardKey code)
    {
        if (!_method.LetsGo(code) && KnownKeys.TryGetValue(code, out var key))
            Keys.Release(key);
    }
}
