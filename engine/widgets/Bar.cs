namespace Engine;

/// <summary>Shows a share from 0 to 1 as the visible part of a widget, from the left.</summary>
public sealed class Bar : Component
{
    /// <summary>The bar whose <see cref="Changed"/> calls are running.</summary>
    public static Bar? Current { get; private set; }

    /// <summary>The widget that is cut off; without one it is the one on this node.</summary>
    [Authored(Optional = true)]
    public Widget? Foreground
    {
        get;
        set
        {
            field?.VisibleShare = 1;
            field = value;
            Show();
        }
    }

    /// <summary>Stands where the visible part ends.</summary>
    [Authored(Optional = true)]
    public Node? Thumb
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    [Authored]
    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value == field)
                return;

            field = value;
            Show();
            var outer = Current;
            Current = this;
            Changed.Run();
            Current = outer;
        }
    } = 1;

    [Authored] public CallbackList Changed { get; set; } = new();

    protected internal override void Awake() => Show();

    private void Show()
    {
        if ((Foreground ?? (HasNode ? Get<Widget>() : null)) is not { } widget)
            return;

        widget.VisibleShare = Value;
        if (Thumb is { } thumb)
            thumb.LocalPosition = thumb.LocalPosition with { X = widget.Node.LocalPosition.X + widget.Area.X + widget.Area.Width * Value };
    }
}
