namespace Engine;

/// <summary>The keys that do something; letters arrive as <see cref="Keys.TakeTyped"/>.</summary>
public enum Key
{
    Enter,

    /// <summary>The device's back key.</summary>
    Escape,
    Backspace,
    Delete,
    Tab,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    Shift,

    /// <summary>These three are pressed together with another key.</summary>
    MarkAll,
    Copy,
    Cut,

    /// <summary>These four move a view while they are held.</summary>
    W,
    A,
    S,
    D,
}
