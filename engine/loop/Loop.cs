namespace Engine;

/// <summary>
/// Runs everything on one thread, a frame at a time: <see cref="Step"/> is the only thing that moves time on.
/// Code that awaits on this thread continues inside a step, or between two in <see cref="GoOn"/>.
/// </summary>
public sealed class Loop : SynchronizationContext
{
    private const double LongestFrame = 0.1;

    private readonly Queue<(SendOrPostCallback Callback, object? State)> _posted = new();
    private readonly PriorityQueue<Delay, (double Due, long Order)> _delays = new();
    private readonly Dictionary<Type, object> _parts = [];
    private readonly List<Action>[] _phases = [[], [], [], []];
    private readonly List<Component> _unstarted = [];
    private readonly List<Component> _startingNow = [];
    private readonly List<Node> _doomed = [];
    private readonly int _thread = Environment.CurrentManagedThreadId;
    private double _fixedTime;
    private long _delayOrder;

    /// <summary>A new loop takes over: its clock starts at zero and its scenes are empty.</summary>
    public Loop()
    {
        Current = this;
        SetSynchronizationContext(this);
        Scenes = new SceneSet();
    }

    public static new Loop Current { get; private set; } = null!;

    /// <summary>Called with what a component, routine or callback threw; the frame goes on. Without it the exception leaves the step.</summary>
    public Action<Exception>? Failed { get; set; }

    internal Clock Clock { get; } = new();
    internal SceneSet Scenes { get; }
    internal TickList Updates { get; } = new(c => c.Update());
    internal TickList FixedUpdates { get; } = new(c => c.FixedUpdate());
    internal TickList LateUpdates { get; } = new(c => c.LateUpdate());
    internal RoutineList Routines { get; } = new();
    internal CallList Calls { get; } = new();

    /// <summary>The one object of a kind that belongs to this loop; made when first asked for.</summary>
    public T Part<T>() where T : class, new()
    {
        if (_parts.TryGetValue(typeof(T), out var part))
            return (T)part;

        var made = new T();
        _parts[typeof(T)] = made;
        return made;
    }

    /// <summary>Has it made anew when it is next asked for.</summary>
    public void Forget<T>() => _parts.Remove(typeof(T));

    /// <summary>Runs an operation in every frame from now on.</summary>
    public void Every(Phase phase, Action run) => _phases[(int)phase].Add(run);

    public void Step(double realDelta)
    {
        double delta = Math.Clamp(realDelta, 0, LongestFrame);
        Clock.Advance(delta);
        // After a long pause the game goes on where it was, but the date is a later one.
        Clock.Start = Clock.Start.AddSeconds(realDelta - delta);
        RunDelays();
        RunPosted();
        RunFixedSteps();
        Run(Phase.Input);
        StartPending();
        Updates.Run(this);
        Routines.Run(this, endOfFrame: false);
        Calls.Run(this);
        RunPosted();
        Run(Phase.Animate);
        StartPending();
        LateUpdates.Run(this);
        StartPending();
        Run(Phase.Layout);
        Run(Phase.Draw);
        Routines.Run(this, endOfFrame: true);
        BuryDoomed();
    }

    /// <summary>Goes on with what has been awaited from other threads, so that it needn't wait for the next frame.</summary>
    public void GoOn() => RunPosted();

    /// <summary>Tells all components that the application was paused or goes on.</summary>
    public void Pause(bool paused) => Scenes.ForEachComponent(c => c.OnApplicationPause(paused));

    /// <summary>Tells all components that the window gained or lost the focus.</summary>
    public void Focus(bool focused) => Scenes.ForEachComponent(c => c.OnApplicationFocus(focused));

    /// <summary>Runs one of several things that mustn't suffer from each other's faults.</summary>
    public void Guard<T>(Action<T> run, T argument)
    {
        try
        {
            run(argument);
        }
        catch (Exception e) when (Failed != null)
        {
            Failed(e);
        }
    }

    public override void Post(SendOrPostCallback d, object? state)
    {
        lock (_posted)
            _posted.Enqueue((d, state));
    }

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId != _thread)
            throw new NotSupportedException("Post to the loop from other threads; waiting for it could block both.");

        d(state);
    }

    internal void AddUnstarted(Component component) => _unstarted.Add(component);

    internal void Doom(Node node) => _doomed.Add(node);

    internal void After(double realSeconds, Delay delay) =>
        _delays.Enqueue(delay, (Clock.Unscaled + realSeconds, _delayOrder++));

    private void Run(Phase phase)
    {
        var all = _phases[(int)phase];
        for (int i = 0; i < all.Count; i++)
            Guard(static run => run(), all[i]);
    }

    private void RunDelays()
    {
        // What is awaited from now on, such as the next frame, has its turn in the next step.
        long end = _delayOrder;
        while (_delays.TryPeek(out _, out var key) && key.Due <= Clock.Unscaled + Clock.Tolerance && key.Order < end)
            _delays.Dequeue().Finish();
    }

    private void RunPosted()
    {
        while (true)
        {
            (SendOrPostCallback Callback, object? State) next;
            lock (_posted)
            {
                if (!_posted.TryDequeue(out next))
                    return;
            }

            Guard(static n => n.Callback(n.State), next);
        }
    }

    private void RunFixedSteps()
    {
        for (_fixedTime += Clock.Delta; _fixedTime + Clock.Tolerance >= Clock.FixedStep; _fixedTime -= Clock.FixedStep)
        {
            StartPending();
            FixedUpdates.Run(this);
        }
    }

    /// <summary>Starts what became active, also what a start has made, before anything else sees it.</summary>
    private void StartPending()
    {
        while (_unstarted.Count > 0)
        {
            _startingNow.AddRange(_unstarted);
            _unstarted.Clear();
            foreach (var component in _startingNow)
                Guard(static c => c.StartOnce(), component);
            _startingNow.Clear();
        }
    }

    private void BuryDoomed()
    {
        for (int i = 0; i < _doomed.Count; i++)
            _doomed[i].Bury(this);
        _doomed.Clear();
    }
}
