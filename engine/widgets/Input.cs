namespace Engine;

/// <summary>A line of text that the player types; it listens while its node is selected.</summary>
public sealed partial class Input : Component
{
    private readonly EditedLine _line = new();

    /// <summary>Shows the text; without one it is the first at or below this node.</summary>
    [Authored(Optional = true)] public Label? Label { get; set; }

    /// <summary>Shows while there is no text.</summary>
    [Authored] public string Placeholder { get; set; } = "";

    /// <summary>0 for no limit.</summary>
    [Authored] public int CharacterLimit { get; set; }

    [Authored] public InputValidation Validation { get; set; }
    [Authored] public CallbackList Changed { get; set; } = new();

    /// <summary>Called when the player ends the line.</summary>
    [Authored] public CallbackList Submitted { get; set; } = new();

    [Authored]
    public string Value
    {
        get => _line.Text;
        set
        {
            value = Front(value ?? "", CharacterLimit > 0 ? CharacterLimit : int.MaxValue);
            if (value == _line.Text)
                return;

            _line.Text = value;
            Show();
            Changed.Run();
        }
    }

    public bool IsSelected => HasNode && Pointer.Selected == Node;

    /// <summary>The player has turned to it by a touch, rather than found it ready.</summary>
    public bool IsChosen { get; private set; }

    /// <summary>Listens from now on, with all text marked: what the player types takes its place.</summary>
    public void Offer()
    {
        Pointer.Selected = Node;
        _line.MarkAll();
        Show();
    }

    protected internal override void Update()
    {
        if (!IsSelected)
            return;

        Hear();
        Edit();
        Move(marks: Keys.IsHeld(Key.Shift));
        Blink();
        if (Keys.Pressed(Key.Enter))
        {
            Pointer.Selected = null;
            Submitted.Run();
        }
        else if (Keys.Released(Key.Escape))
        {
            Pointer.Selected = null;
        }
    }

    protected internal override void OnDisable()
    {
        if (IsSelected)
            Pointer.Selected = null;
    }

    internal void OnSelect(bool selected)
    {
        // A slow frame brings the last letters together with the tap that ends the line.
        if (!selected)
            Hear();
        _line.MoveTo(Value.Length);
        IsChosen = selected && Pointer.SelectedIsPressed;
        if (IsChosen)
            MoveToFinger(marks: false);
        Show();
    }

    internal void OnPress(bool pressed)
    {
        if (pressed && IsSelected)
            MoveToFinger(marks: false);
    }

    internal void OnDrag(System.Numerics.Vector2 way)
    {
        if (IsSelected)
            MoveToFinger(marks: true);
    }

    private void Hear()
    {
        if (Keys.TakeTyped() is { Length: > 0 } typed && Allowed(typed) is { Length: > 0 } allowed)
            Write(allowed);
    }

    private void Edit()
    {
        if (Keys.Pressed(Key.Backspace) || Keys.Pressed(Key.Delete))
        {
            _line.MarkNext(right: Keys.Pressed(Key.Delete));
            Write("");
        }

        if ((Keys.Pressed(Key.Copy) || Keys.Pressed(Key.Cut)) && _line.Marked.Length > 0)
        {
            Clipboard.Write(_line.Marked);
            if (Keys.Pressed(Key.Cut))
                Write("");
        }
    }

    private void Move(bool marks)
    {
        if (Keys.Pressed(Key.Left) || Keys.Pressed(Key.Right))
            _line.Step(right: Keys.Pressed(Key.Right), marks);
        else if (Keys.Pressed(Key.Home))
            _line.MoveTo(0, marks);
        else if (Keys.Pressed(Key.End))
            _line.MoveTo(Value.Length, marks);
        else if (Keys.Pressed(Key.MarkAll))
            _line.MarkAll();
        else
            return;

        Show();
    }

    /// <summary>Puts a text in the place of what is marked, as far as there is room.</summary>
    private void Write(string text)
    {
        if (CharacterLimit > 0)
            text = Front(text, CharacterLimit - Value.Length + _line.Marked.Length);
        if (text.Length == 0 && _line.Marked.Length == 0)
            return;

        _line.Replace(text);
        Show();
        Changed.Run();
    }

    /// <summary>As much of a text as there is room for, without half characters.</summary>
    private static string Front(string text, int room) =>
        text.Length <= room ? text : text[..(char.IsLowSurrogate(text[room]) ? room - 1 : room)];

    private string Allowed(string typed)
    {
        bool isFirst = _line.MarkStart == 0 && !Value.AsSpan(_line.MarkEnd).StartsWith('-');
        return string.Concat(typed.Where((c, i) => !char.IsControl(c) && Validation switch
        {
            InputValidation.Integer => char.IsAsciiDigit(c) || c == '-' && isFirst && i == 0,
            InputValidation.Alphanumeric => char.IsAsciiLetterOrDigit(c),
            _ => true,
        }));
    }
}
