namespace Engine;

/// <summary>One clip within one player.</summary>
public sealed class ClipState
{
    private float _fadePerSecond;
    private float _goal;

    internal ClipState(Clip clip)
    {
        Clip = clip;
        Wrap = clip.Wrap;
    }

    public Clip Clip { get; }
    public string Name => Clip.Name;
    public float Length => Clip.Length;

    /// <summary>Seconds from the start; it goes on counting beyond the length while the clip repeats.</summary>
    public float Time { get; set; }

    /// <summary>0 holds the clip, negative values play it backwards.</summary>
    public float Speed { get; set; } = 1;

    public float Weight { get; set; }

    /// <summary>Clips on higher layers cover those below.</summary>
    public int Layer { get; set; }

    public Wrap Wrap { get; set; }
    public bool Playing { get; private set; }

    /// <summary>On its way to an end, where it stops or stays.</summary>
    internal bool IsMoving => Playing && Speed != 0 && (Wrap == Wrap.Once || Wrap == Wrap.ClampForever && Time < Length);

    /// <summary>The time within the clip that shows now.</summary>
    internal float Shown => Wrap.Within(Time, Length);

    /// <summary>Reached its end in this frame, which still shows.</summary>
    internal bool Ended { get; private set; }

    /// <summary>For each of the player's channels the clip's track that moves it.</summary>
    internal Track?[] Tracks { get; set; } = [];

    internal void Start()
    {
        Playing = true;
        Weight = _goal = 1;
        _fadePerSecond = 0;
    }

    internal void Stop()
    {
        Playing = Ended = false;
        Weight = _goal = Time = 0;
    }

    internal void Fade(float goal, float seconds)
    {
        Playing = true;
        _goal = goal;
        _fadePerSecond = 1 / seconds;
    }

    /// <summary>Moves time on; tells the events that were passed.</summary>
    internal void Advance(float delta, Node receiver)
    {
        if (_fadePerSecond > 0)
        {
            Weight = Weight < _goal
                ? Math.Min(_goal, Weight + delta * _fadePerSecond)
                : Math.Max(_goal, Weight - delta * _fadePerSecond);
            if (Weight == _goal)
                _fadePerSecond = 0;
            if (Weight == 0)
            {
                Stop();
                return;
            }
        }

        float before = Time;
        Time += delta * Speed;
        if (Clip.Events.Length > 0)
            Tell(before, receiver);
        if (Wrap == Wrap.Once && (Speed > 0 && Time >= Length || Speed < 0 && Time <= 0))
            Ended = true;
    }

    private void Tell(float before, Node receiver)
    {
        foreach (var e in Clip.Events)
        {
            // The time at which the event is due next, counted on like Time.
            float due = Wrap == Wrap.Loop && Length > 0 ? e.Time + MathF.Floor(before / Length) * Length : e.Time;
            if (due < before && Wrap == Wrap.Loop)
                due += Length;
            if (due >= before && due < Time)
                receiver.Send(e.Function, e.Argument);
        }
    }
}
