using System.Numerics;

namespace Engine;

/// <summary>
/// Moves the content of the panel on its node under its clip region. Items that are touched in its place pass their
/// press, drag and scroll notices on to it.
/// </summary>
[FoundAbove]
public sealed class ScrollView : Component, IMoves
{
    /// <summary>How much of a drag counts beyond the end of the content.</summary>
    private const float Resistance = 0.5f;

    /// <summary>The share of the speed that is left after a second of running out.</summary>
    private const float Glide = 0.03f;

    private const float SlowestGlide = 10;
    private const float WheelStep = 100;

    private Vector2 _speed;
    private bool _pressed;

    /// <summary>Somebody has scrolled it. Only then does a lifted finger bring it back from beyond its edge: it may have been placed with a margin.</summary>
    private bool _moved;

    [Authored] public ScrollAxis Axis { get; set; } = ScrollAxis.Y;

    /// <summary>Tells with every drag whether the content lies within its bounds.</summary>
    public event Action<bool>? DragState;

    /// <summary>The room that the active widgets take, in the node's space.</summary>
    public Rect ContentBounds => Widget.Bounds(Node);

    /// <summary>Runs out after a drag.</summary>
    public bool IsMoving => Running && _speed != Vector2.Zero;

    private Panel Panel => Get<Panel>() ?? throw new InvalidOperationException($"{Node.FullPath} scrolls without a panel.");

    /// <summary>Moves a node and, if it has a panel, the clip region back.</summary>
    public static void Slide(Node node, Vector3 by)
    {
        node.LocalPosition += by;
        if (node.Get<Panel>() is { } panel)
            panel.ClipOffset -= new Vector2(by.X, by.Y);
    }

    /// <summary>Shows the start of the content: its upper end, or its left one.</summary>
    public void ResetPosition()
    {
        StopSpring();
        _moved = false;
        var (content, view) = (ContentBounds, Panel.ClipArea);
        Shift(new(view.X - content.X, view.Top - content.Top));
    }

    /// <summary>Moves the content by an offset in interface units.</summary>
    public void MoveRelative(Vector3 offset) => Slide(Node, offset);

    /// <summary>Brings back what has become shorter than where it was scrolled to. Under a finger that waits until it is lifted.</summary>
    public void KeepInSight()
    {
        // What stands where it was placed is in sight.
        if (Panel.ClipOffset == Vector2.Zero)
            return;

        _moved = true;
        if (_pressed)
            return;

        StopSpring();
        Shift(Excess());
    }

    public void StopSpring()
    {
        _speed = Vector2.Zero;
        Get<Spring>()?.Enabled = false;
    }

    public void OnPress(bool pressed)
    {
        if (!Enabled)
            return;

        _pressed = pressed;
        if (pressed)
        {
            StopSpring();
            return;
        }

        if (_moved && Excess() != Vector2.Zero)
            SpringBack();
    }

    public void OnDrag(Vector2 delta)
    {
        if (!Enabled || !_pressed)
            return;

        _moved = true;
        delta = ToLocal(delta);
        var excess = Excess();
        // The way back is free.
        if (excess.X * delta.X < 0)
            delta.X *= Resistance;
        if (excess.Y * delta.Y < 0)
            delta.Y *= Resistance;

        Shift(delta);
        if (Time.UnscaledDelta > 0)
            _speed = Vector2.Lerp(_speed, OnAxis(delta) / Time.UnscaledDelta, 0.5f);
        DragState?.Invoke(Excess() == Vector2.Zero);
    }

    public void OnScroll(float notches)
    {
        if (!Enabled)
            return;

        StopSpring();
        _moved = true;
        Shift(Axis == ScrollAxis.X ? new(notches * WheelStep, 0) : new(0, -notches * WheelStep));
        Shift(Excess());
    }

    protected internal override void LateUpdate()
    {
        if (_pressed && Pointer.Pressed is null)
            FollowFinger();
        if (_pressed)
        {
            // A finger that rests before it is lifted lets the content rest too.
            _speed *= MathF.Pow(Glide, Time.UnscaledDelta * 4);
            return;
        }

        if (_speed == Vector2.Zero)
            return;

        Shift(_speed * Time.UnscaledDelta);
        _speed *= MathF.Pow(Glide, Time.UnscaledDelta);
        if (Excess() != Vector2.Zero)
            SpringBack();
        else if (_speed.Length() < SlowestGlide)
            _speed = Vector2.Zero;
    }

    protected internal override void OnDisable() => (_pressed, _speed) = (false, Vector2.Zero);

    /// <summary>The row that was touched tells nothing more once it is gone, such as when a list is filled anew under the finger.</summary>
    private void FollowFinger()
    {
        if (Pointer.Touch is not { } finger)
            return;

        if (finger.Delta != Vector2.Zero)
            OnDrag(finger.Delta);
        if (!finger.IsDown)
            OnPress(false);
    }

    private void SpringBack()
    {
        _speed = Vector2.Zero;
        Spring.Begin(Node, (Vector3)Node.LocalPosition + new Vector3(OnAxis(Excess()), 0));
    }

    /// <summary>How far the content must move so that it fills the view, or starts where the view starts if it is shorter.</summary>
    private Vector2 Excess()
    {
        var (content, view) = (ContentBounds, Panel.ClipArea);
        float x = content.Width <= view.Width || content.X > view.X ? view.X - content.X : MathF.Max(0, view.Right - content.Right);
        float y = content.Height <= view.Height || content.Top < view.Top ? view.Top - content.Top : MathF.Min(0, view.Y - content.Y);
        var excess = OnAxis(new(x, y));
        return new(MathF.Abs(excess.X) < 0.5f ? 0 : excess.X, MathF.Abs(excess.Y) < 0.5f ? 0 : excess.Y);
    }

    private void Shift(Vector2 by) => MoveRelative(new(OnAxis(by), 0));

    private Vector2 OnAxis(Vector2 by) => new(Axis == ScrollAxis.Y ? 0 : by.X, Axis == ScrollAxis.X ? 0 : by.Y);

    private Vector2 ToLocal(Vector2 onScreen)
    {
        if (Pointer.Camera is not { } camera)
            return onScreen;

        var local = Node.ToLocal(camera.ScreenToWorld(new(onScreen, 0))) - Node.ToLocal(camera.ScreenToWorld(Vector3.Zero));
        return new((float)local.X, (float)local.Y);
    }
}
