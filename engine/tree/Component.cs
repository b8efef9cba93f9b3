using System.Collections;

namespace Engine;

/// <summary>
/// What a node does. Life cycle: fields set, <see cref="Awake"/> when the node is first active, <see cref="OnEnable"/>,
/// <see cref="Start"/> before the first update, updates, <see cref="OnDisable"/>, <see cref="OnDestroy"/>.
/// </summary>
public abstract class Component
{
    private Node? _node;
    private bool _enabled = true;
    private bool _awake;
    private bool _running;
    private bool _started;
    private bool _buried;

    public int Id { get; } = Ids.Next();

    public Node Node => _node ?? throw new InvalidOperationException($"{GetType().Name} isn't on a node yet.");

    internal bool HasNode => _node != null;

    /// <summary>A disabled component isn't updated; it still gets messages.</summary>
    [Authored]
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;

            _enabled = value;
            Refresh();
        }
    }

    /// <summary>Enabled, and its node is active.</summary>
    public bool Running => _running;

    internal bool Gone => _buried || _node is { Destroyed: true };

    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>Calls its operation of that name, if it has one.</summary>
    public void Send(string message, object? argument = null) => Messages.Deliver(this, message, argument);

    /// <summary>Runs a sequence up to its first wait at once; it ends when the node is deactivated.</summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(this, steps);
        if (!Node.ActiveInHierarchy)
        {
            routine.Stop();
            return routine;
        }

        Loop.Current.Routines.Add(routine);
        routine.Advance();
        return routine;
    }

    public void StopRoutines() => Loop.Current.Routines.Stop(this);

    /// <summary>Calls an operation after scaled seconds, also when the node is inactive by then.</summary>
    public void Invoke(Action run, float seconds) => Loop.Current.Calls.Add(this, run, seconds);

    public void CancelInvoke(Action? run = null) => Loop.Current.Calls.Cancel(this, run);

    /// <summary>Takes this component off its node at once.</summary>
    public void Destroy() => Node.Remove(this);

    protected internal virtual void Awake() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void Start() { }
    protected internal virtual void FixedUpdate() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }
    protected internal virtual void OnApplicationPause(bool paused) { }
    protected internal virtual void OnApplicationFocus(bool focused) { }

    internal void Attach(Node node)
    {
        if (_node != null)
            throw new InvalidOperationException($"{GetType().Name} is on the node {_node.Name} already.");

        _node = node;
    }

    /// <summary>Brings the state in line with the node's activity and the own switch.</summary>
    internal void Refresh()
    {
        if (_node is null || _buried)
            return;

        bool active = _node.ActiveInHierarchy;
        if (active && !_awake)
        {
            _awake = true;
            Loop.Current.Guard(static c => c.Awake(), this);
            active = _node.ActiveInHierarchy;
        }

        if (_running == (active && _enabled))
            return;

        _running = !_running;
        if (_running)
            Run();
        else
            Rest();
    }

    internal void StartOnce()
    {
        if (_started || !_running || Gone)
            return;

        _started = true;
        Start();
    }

    internal void Bury(Loop loop)
    {
        if (_buried)
            return;

        if (_running)
        {
            _running = false;
            Rest();
        }

        _buried = true;
        loop.Routines.Stop(this);
        loop.Calls.Cancel(this);
        if (_awake)
            loop.Guard(static c => c.OnDestroy(), this);
    }

    private void Run()
    {
        var loop = Loop.Current;
        var hooks = Hooks.Of(GetType());
        if (!_started)
            loop.AddUnstarted(this);
        if (hooks.Update)
            loop.Updates.Add(this);
        if (hooks.FixedUpdate)
            loop.FixedUpdates.Add(this);
        if (hooks.LateUpdate)
            loop.LateUpdates.Add(this);
        loop.Guard(static c => c.OnEnable(), this);
    }

    private void Rest()
    {
        var loop = Loop.Current;
        var hooks = Hooks.Of(GetType());
        if (hooks.Update)
            loop.Updates.Remove(this);
        if (hooks.FixedUpdate)
            loop.FixedUpdates.Remove(this);
        if (hooks.LateUpdate)
            loop.LateUpdates.Remove(this);
        loop.Guard(static c => c.OnDisable(), this);
    }
}
