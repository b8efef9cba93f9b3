using System.Numerics;

namespace Engine;

/// <summary>Runs its calls when its node is clicked. It shrinks a little under the finger, and the widget on its node shows when it is pressed or disabled.</summary>
public sealed class Button : Component
{
    private const float PressTime = 0.08f;
    private const float ReleaseTime = 0.12f;

    private static readonly Color PressedTint = Color.Parse("D8D0DC");
    private static readonly Color DisabledTint = Color.Parse("8C8C96");
    private static readonly Vector3 PressedScale = new(0.95f, 0.95f, 1);

    private bool _isEnabled = true;
    private bool _pressed;
    private Vector3 _restingScale;
    private Motion? _shrinking;

    [Authored] public CallbackList Click { get; set; } = new();

    /// <summary>A disabled button lets touches through to what lies below it.</summary>
    [Authored]
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            SwitchHitbox();
            Press(_pressed);
        }
    }

    /// <summary>The sprite of the enabled button; the one on its node until it is set.</summary>
    [Authored]
    public string NormalSprite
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

    /// <summary>How much smaller it looks than it is: a finger on its edge shall not be beside it once it has shrunk.</summary>
    internal Vector2 Shrinkage => _shrinking is null ? Vector2.One : new(Node.LocalScale.X / _restingScale.X, Node.LocalScale.Y / _restingScale.Y);

    protected internal override void Awake()
    {
        SwitchHitbox();
        Show();
    }

    protected internal override void OnDisable()
    {
        _pressed = false;
        Show();
        if (_shrinking is null)
            return;

        _shrinking.Stop();
        _shrinking = null;
        Node.LocalScale = _restingScale;
    }

    internal void OnPress(bool pressed) => Press(pressed);

    internal void OnClick()
    {
        if (_isEnabled && Enabled)
            Click.Run();
    }

    private void Press(bool pressed)
    {
        bool was = _pressed;
        _pressed = pressed && _isEnabled;
        Show();
        if (was != _pressed)
            Shrink();
    }

    private void Shrink()
    {
        if (_shrinking is null)
            _restingScale = Node.LocalScale;
        // Or it could still end in this frame, and what is half grown would pass for resting.
        _shrinking?.Stop();
        _shrinking = _pressed
            ? Move.Scale(Node, _restingScale * PressedScale, PressTime, Ease.CubicOut)
            : Move.Scale(Node, _restingScale, ReleaseTime, Ease.CubicOut, done: () => _shrinking = null);
        _shrinking.RealTime = true;
    }

    /// <summary>A press leaves the hitbox as it is, since panels switch it themselves, even under a finger.</summary>
    private void SwitchHitbox()
    {
        if (HasNode && Get<Hitbox>() is { } hitbox)
            hitbox.Enabled = _isEnabled;
    }

    private void Show()
    {
        if (!HasNode || Get<Widget>() is not { } widget)
            return;

        widget.Tint = _pressed ? PressedTint : _isEnabled || DisabledSprite != null ? Color.White : DisabledTint;
        if (widget is Sprite sprite)
        {
            string normal = NormalSprite;
            sprite.SpriteName = _isEnabled ? normal : DisabledSprite ?? normal;
        }
    }
}
