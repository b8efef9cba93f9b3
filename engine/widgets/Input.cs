namespace Engine;

/// <summary>A line of text that the player types; it listens while its node is selected.</summary>
public sealed class Input : Component
{
    private const double Blink = 0.5;

    private int _caret;
    private double _lastChange;
    private Picture? _caretMark;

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

    [Authored] public string Value
    {
        get;
        set
        {
            value ??= "";
            if (CharacterLimit > 0 && value.Length > CharacterLimit)
                value = value[..CharacterLimit];
            if (value == field)
                return;

            field = value;
            _caret = Math.Min(_caret, value.Length);
            Show();
            Changed.Run();
        }
    } = "";

    public bool IsSelected => HasNode && Pointer.Selected == Node;

    protected internal override void Start()
    {
        Label ??= Node.GetBelow<Label>(alsoInactive: true);
        if (Label is not { } label)
            return;

        (label.Encoding, label.MaxLineCount, label.Overflow) = (false, 1, LabelOverflow.ClampContent);
        _caretMark = new Node("caret", label.Node) { Layer = label.Node.Layer }.Add(new Picture { Texture = Texture.White, Width = 2, Depth = label.Depth });
        Show();
    }

    protected internal override void Update()
    {
        if (!IsSelected)
            return;

        int before = _caret;
        Insert(Keys.Typed);
        if (Keys.Pressed(Key.Backspace) && _caret > 0)
        {
            _caret--;
            Value = Value.Remove(_caret, 1);
        }

        if (Keys.Pressed(Key.Delete) && _caret < Value.Length)
            Value = Value.Remove(_caret, 1);
        if (Keys.Pressed(Key.Left))
            _caret = Math.Max(0, _caret - 1);
        if (Keys.Pressed(Key.Right))
            _caret = Math.Min(Value.Length, _caret + 1);
        if (Keys.Pressed(Key.Home))
            _caret = 0;
        if (Keys.Pressed(Key.End))
            _caret = Value.Length;

        if (before != _caret)
            _lastChange = Time.Unscaled;
        Show();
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
        (_caret, _lastChange) = (Value.Length, Time.Unscaled);
        Show();
    }

    private void Insert(string typed)
    {
        foreach (char c in typed)
        {
            if (char.IsControl(c) || !Allows(c) || CharacterLimit > 0 && Value.Length >= CharacterLimit)
                continue;

            _caret++;
            Value = Value.Insert(_caret - 1, c.ToString());
        }
    }

    private bool Allows(char c) => Validation switch
    {
        InputValidation.Integer => char.IsAsciiDigit(c) || c == '-' && _caret == 0 && !Value.StartsWith('-'),
        InputValidation.Alphanumeric => char.IsAsciiLetterOrDigit(c),
        _ => true,
    };

    private void Show()
    {
        if (Label is not { } label || _caretMark is null)
            return;

        bool selected = IsSelected;
        int hidden = selected ? label.OffsetToFit(Value[.._caret]) : 0;
        label.Text = Value.Length == 0 && !selected ? Placeholder : Value[hidden..];
        _caretMark.Enabled = selected && (Time.Unscaled - _lastChange) % (2 * Blink) < Blink;
        if (!_caretMark.Enabled)
            return;

        _caretMark.Height = label.FontSize;
        var place = label.PlaceOf(_caret - hidden);
        _caretMark.Node.LocalPosition = new(place.X, place.Y, 0);
    }
}
