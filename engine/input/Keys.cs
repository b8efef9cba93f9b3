namespace Engine;

/// <summary>The keyboard in this frame. What the window, tours and tests tell shows from the next frame's <see cref="Phase.Input"/> on.</summary>
public static class Keys
{
    private static KeyBoard Board => Loop.Current.Part<KeyBoard>();

    /// <summary>What was typed in this frame, pasted text included; it comes before the key that was pressed. Only the first who asks gets it.</summary>
    public static string TakeTyped() => Board.TakeTyped();

    /// <summary>Went down in this frame, or repeats while it is held.</summary>
    public static bool Pressed(Key key) => Board.Pressed == key;

    public static bool IsHeld(Key key) => Board.Held.Contains(key);

    public static bool Released(Key key) => Board.Released.Contains(key);

    public static void Press(Key key) => Board.News.Enqueue((key, null, ""));

    public static void Release(Key key) => Board.News.Enqueue((null, key, ""));

    /// <summary>Down and up again.</summary>
    public static void Strike(Key key)
    {
        Press(key);
        Release(key);
    }

    public static void Type(string text) => Board.News.Enqueue((null, null, text));

    /// <summary>Passes on one press a frame, so that quick typing keeps its order.</summary>
    private sealed class KeyBoard
    {
        private string _typed = "";

        public KeyBoard() => Loop.Current.Every(Phase.Input, Update);

        public Queue<(Key? Down, Key? Up, string Text)> News { get; } = new();
        public Key? Pressed { get; private set; }
        public List<Key> Released { get; } = [];
        public HashSet<Key> Held { get; } = [];

        public string TakeTyped()
        {
            string typed = _typed;
            _typed = "";
            return typed;
        }

        private void Update()
        {
            (_typed, Pressed) = ("", null);
            Released.Clear();
            while (Pressed is null && News.TryDequeue(out var next))
            {
                _typed += next.Text;
                Pressed = next.Down;
                if (next.Down is { } down)
                    Held.Add(down);
                if (next.Up is { } up)
                {
                    Released.Add(up);
                    Held.Remove(up);
                }
            }
        }
    }
}
