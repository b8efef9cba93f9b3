namespace Engine;

/// <summary>A movement that code has started with <see cref="Move"/>. It ends exactly on its goal, also while its node is inactive.</summary>
public abstract class Motion(Node node, float seconds)
{
    private const float Journey = 3;

    private double _time;
    private bool _begun;

    public Node Node => node;
    public Ease Ease { get; set; } = Ease.Linear;

    /// <summary>Seconds before the start; only then the movement looks where its node is.</summary>
    public float Delay { get; set; }

    /// <summary>Loops and ping-pongs go on until they are stopped.</summary>
    public Wrap Wrap { get; set; }

    /// <summary>Keeps its pace when the game is slowed down or sped up.</summary>
    public bool RealTime { get; set; }

    public Action? Started { get; set; }
    public Action? Done { get; set; }

    public bool Running { get; private set; } = true;

    /// <summary>On its way to its goal, or waiting to begin. A journey across a map, which nobody waits for, doesn't count.</summary>
    internal bool EndsSoon => Running && Wrap is (Wrap.Once or Wrap.ClampForever) && seconds < Journey;

    /// <summary>Leaves the node where it is now and tells nobody.</summary>
    public void Stop() => Running = false;

    internal void Advance(Motions all)
    {
        _time += RealTime ? Time.UnscaledDelta : Time.Delta;
        float time = (float)(_time - Delay);
        if (time < -Clock.Tolerance)
            return;

        if (!_begun)
        {
            _begun = true;
            all.StopOthers(this);
            Begin();
            Started?.Invoke();
        }

        bool ended = Wrap is Wrap.Once or Wrap.ClampForever && time + Clock.Tolerance >= seconds;
        Show(ended || seconds <= 0 ? 1 : Ease.At(Wrap.Within(time, seconds) / seconds));
        if (!ended || !Running)
            return;

        Running = false;
        Done?.Invoke();
    }

    /// <summary>Ends for a later movement of the same kind.</summary>
    internal virtual void GiveWay() => Stop();

    /// <summary>Under way and moving the same thing.</summary>
    internal bool Hinders(Motion other) => Running && _begun && other != this && other.Node == Node && other.GetType() == GetType();

    protected abstract void Begin();

    /// <summary>Puts the node at a part (0 to 1) of the way; 1 is the goal itself.</summary>
    protected abstract void Show(float part);
}
