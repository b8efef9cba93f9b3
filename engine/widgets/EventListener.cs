using System.Numerics;

namespace Engine;

/// <summary>Passes the touches of its node on to whoever asks, so that a panel needs no component for each button.</summary>
public sealed class EventListener : Component
{
    public event Action<Node>? Click;
    public event Action<Node, bool>? Press;
    public event Action<Node>? DragStart;
    public event Action<Node, Vector2>? Drag;
    public event Action<Node>? DragEnd;

    /// <summary>A drag has come over this node or left it.</summary>
    public event Action<Node>? DragOver;
    public event Action<Node>? DragOut;

    /// <summary>The node's listener, added if need be.</summary>
    public static EventListener Get(Node node) => node.GetOrAdd<EventListener>();

    protected internal override void Start()
    {
        if (Get<Hitbox>() is null)
            Log.Error($"Somebody waits for touches of {Node.FullPath}, which feels none: its line lacks 'hit'.");
    }

    /// <summary>Lets go of all listeners: one from a script may hold its whole panel, and neither side could free that.</summary>
    protected internal override void OnDestroy() =>
        (Click, Press, DragStart, Drag, DragEnd, DragOver, DragOut) = (null, null, null, null, null, null, null);

    internal void OnClick() => Click?.Invoke(Node);
    internal void OnPress(bool pressed) => Press?.Invoke(Node, pressed);
    internal void OnDragStart() => DragStart?.Invoke(Node);
    internal void OnDrag(Vector2 delta) => Drag?.Invoke(Node, delta);
    internal void OnDragEnd() => DragEnd?.Invoke(Node);
    internal void OnDragOver() => DragOver?.Invoke(Node);
    internal void OnDragOut() => DragOut?.Invoke(Node);
}
