namespace Engine;

/// <summary>Runs its calls when its node is clicked. While it is pressed or disabled, the widget on its node shows it.</summary>
public sealed class Button : Component
{
    private static readonly Color PressedTint = Color.Parse("D8D0DC");
    private static readonly Color DisabledTint = Color.Parse("8C8C96");

    private bool _isEnabled = true;
    private bool _pressed;

    [Authored] public CallbackList Click { get; set; } = new();

    /// <summary>A disabled button lets touches through to what lies below it.</summary>
    [Authored] public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            _pressed &= value;
            Show();
        }
    }

    /// <summary>The sprite of the enabled button; the one on its node until it is set.</summary>
    [Authored] public string NormalSprite
    {
        get => field ?? Get<Sprite>()?.SpriteName ?? "";
        set
        {
            field = value ?? "";
            Show();
        }
    }

    /// <summary>Without it a disabled button is darkened.</summary>
    [Authored] public string? DisabledSprite { get; set; }

    protected internal override void Awake() => Show();

    protected internal override void OnDisable()
    {
        _pressed = false;
        Show();
    }

    internal void OnPress(bool pressed)
    {
        _pressed = pressed && _isEnabled;
        Show();
    }

    internal void OnClick()
    {
        if (_isEnabled && Enabled)
            Click.Run();
    }

    private void Show()
    {
        if (!HasNode)
            return;

        if (Get<Hitbox>() is { } hitbox)
            hitbox.Enabled = _isEnabled;
        if (Get<Widget>() is not { } widget)
            return;

        widget.Tint = _pressed ? PressedTint : _isEnabled || DisabledSprite != null ? Color.White : DisabledTint;
        if (widget is Sprite sprite)
        {
            string normal = NormalSprite;
            sprite.SpriteName = _isEnabled ? normal : DisabledSprite ?? normal;
        }
    }
}
