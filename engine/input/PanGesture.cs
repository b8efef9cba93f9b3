using System.Numerics;

namespace Engine;

/// <summary>Follows the fingers that went down beside all widgets, from the first press until the last one is lifted.</summary>
public class PanGesture : Component
{
    private readonly List<Touch> _touches = [];

    public event Action? Started;
    public event Action? Moved;
    public event Action? Completed;

    public GestureState State { get; private set; }

    /// <summary>Those that are still down, in the order in which they came.</summary>
    public List<Touch> ActiveTouches => _touches;

    /// <summary>Ends a running pan as if all fingers were lifted; they must be pressed anew for the next one.</summary>
    public void Finish()
    {
        if (State is not (GestureState.Began or GestureState.Changed))
            return;

        State = GestureState.Ended;
        _touches.Clear();
        Completed?.Invoke();
    }

    protected internal override void Update()
    {
        // A finger that was lifted may have moved just before.
        if (_touches.Exists(static t => t.Delta != Vector2.Zero))
            Change();
        bool lifted = _touches.RemoveAll(static t => !t.IsDown) > 0;
        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Began && !touch.Taken)
                _touches.Add(touch);
        }

        bool running = State is GestureState.Began or GestureState.Changed;
        if (!running && _touches.Count > 0)
        {
            State = GestureState.Began;
            Started?.Invoke();
        }
        else if (running && _touches.Count == 0)
        {
            Finish();
        }
        else if (running && lifted)
        {
            Change();
        }
    }

    protected internal override void OnDisable() => Finish();

    private void Change()
    {
        if (State is not (GestureState.Began or GestureState.Changed))
            return;

        State = GestureState.Changed;
        Moved?.Invoke();
    }
}
