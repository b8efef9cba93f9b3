using System.Numerics;

namespace Engine;

/// <summary>Turns one finger's phases into notices to nodes.</summary>
internal sealed class PointerState
{
    /// <summary>A finger that strays farther drags and doesn't click any more.</summary>
    private const float DragThreshold = 10;

    /// <summary>Seconds between the clicks of a double one.</summary>
    private const double DoubleTime = 0.4;

    private readonly Hitboxes _hitboxes = Loop.Current.Part<Hitboxes>();
    private Node? _hovered;
    private Node? _below;
    private Node? _clicked;
    private double _clickedAt;
    private bool _dragging;
    private bool _lifted;

    public PointerState()
    {
        // The boards of touches and keys join the phase first, so that this sees the frame's news.
        _ = Touches.All;
        _ = Mouse.Wheel;
        _ = Keys.IsHeld(Key.Shift);
        Loop.Current.Every(Phase.Input, Update);
    }

    public TapSeries Series { get; } = new();
    public Touch? Touch { get; private set; }
    public Node? Pressed { get; private set; }
    public Node? Selected { get; private set; }
    public Camera? Camera { get; private set; }
    public Node? OffIn { get; set; }

    public void Select(Node? node)
    {
        if (node == Selected)
            return;

        var old = Selected;
        Selected = node;
        Send(old, "OnSelect", false);
        Send(node, "OnSelect", true);
    }

    private static void Send(Node? node, string message, object? argument = null)
    {
        if (node.Alive())
            Loop.Current.Guard(static m => m.node.Send(m.message, m.argument), (node, message, argument));
    }

    private void Update()
    {
        Series.Rest();
        // A lifted finger can still be asked for until the next frame.
        if (_lifted)
            (Touch, Pressed, _lifted) = (null, null, false);

        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Began)
                Begin(touch);
            // While touches are off, what lies behind the interface doesn't hear of them either, nor of those that were down before.
            touch.Taken |= !Pointer.TouchEnabled;
        }

        if (Touch is null)
        {
            Hover();
            return;
        }

        if (Touch.Delta != Vector2.Zero)
            Drag(Touch);
        if (!Touch.IsDown)
            End(Touch);
    }

    private void Begin(Touch touch)
    {
        var hit = _hitboxes.Find(touch.Position, out var camera)?.Node;
        touch.Taken = hit != null;
        if (Touch != null || !Pointer.TouchEnabled)
            return;

        (Touch, Pressed, Camera, _dragging) = (touch, hit, camera ?? Camera, false);
        Series.Begin(hit, touch.Position);
        Send(hit, "OnPress", true);
        Select(hit);
    }

    private void Drag(Touch touch)
    {
        if (!_dragging)
        {
            if (touch.Reach <= DragThreshold)
                return;

            _dragging = true;
            Send(Pressed, "OnDragStart");
        }

        var below = _hitboxes.Find(touch.Position, out _)?.Node;
        if (below != _below)
        {
            Send(_below, "OnDragOut", Pressed);
            _below = below;
            Send(below, "OnDragOver", Pressed);
        }

        Send(Pressed, "OnDrag", touch.Delta);
    }

    private void End(Touch touch)
    {
        _lifted = true;
        if (_dragging)
        {
            Send(_below, "OnDragOut", Pressed);
            _below = null;
            Send(Pressed, "OnDragEnd");
        }

        Send(Pressed, "OnPress", false);
        // A touch that was switched off meanwhile ends without a click.
        if (!_dragging && touch.Phase == TouchPhase.Ended && Pointer.TouchEnabled && Pressed.Alive()
            && _hitboxes.Find(touch.Position, out _)?.Node == Pressed && Series.Means(Pressed))
        {
            Series.Renew();
            Send(Pressed, "OnClick");
            bool isSecond = Pressed == _clicked && Time.Unscaled - _clickedAt < DoubleTime;
            if (isSecond)
                Send(Pressed, "OnDoubleClick");
            (_clicked, _clickedAt) = (isSecond ? null : Pressed, Time.Unscaled);
        }
    }

    private void Hover()
    {
        var below = Mouse.Position is { } place ? _hitboxes.Find(place, out _)?.Node : null;
        if (below != _hovered)
        {
            Send(_hovered, "OnHover", false);
            _hovered = below;
            Send(below, "OnHover", true);
        }

        if (Mouse.Wheel != 0 && Pointer.TouchEnabled)
            Send(below, "OnScroll", Mouse.Wheel);
    }
}
