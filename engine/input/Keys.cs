namespace Engine;

/// <summary>The keyboard in this frame. What the window, tours and tests tell shows in the next frame's <see cref="Phase.Input"/>.</summary>
public static class Keys
{
    private static KeyBoard Board => Loop.Current.Part<KeyBoard>();

    /// <summary>What was typed in this frame, pasted text included.</summary>
    public static string Typed => Board.Typed;

    /// <summary>Went down in this frame, or repeats while it is held.</summary>
    public static bool Pressed(Key key) => Board.Pressed.Contains(key);

    public static bool Released(Key key) => Board.Released.Contains(key);

    public static void Press(Key key) => Board.NextPressed.Add(key);

    public static void Release(Key key) => Board.NextReleased.Add(key);

    public static void Type(string text) => Board.NextTyped += text;

    private sealed class KeyBoard
    {
        public KeyBoard() => Loop.Current.Every(Phase.Input, Update);

        public string Typed { get; private set; } = "";
        public string NextTyped { get; set; } = "";
        public List<Key> Pressed { get; private set; } = [];
        public List<Key> NextPressed { get; private set; } = [];
        public List<Key> Released { get; private set; } = [];
        public List<Key> NextReleased { get; private set; } = [];

        private void Update()
        {
            (Typed, NextTyped) = (NextTyped, "");
            (Pressed, NextPressed) = (NextPressed, Pressed);
            (Released, NextReleased) = (NextReleased, Released);
            NextPressed.Clear();
            NextReleased.Clear();
        }
    }
}
