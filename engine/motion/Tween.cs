namespace Engine;

/// <summary>Changes one thing of its node from one value to another whenever it is enabled, and switches itself off at the end.</summary>
public abstract class Tween : Component, IMoves
{
    private double _waited;
    private float _time;
    private int _direction = 1;

    [Authored] public float Duration { get; set; } = 1;

    /// <summary>Seconds before the start.</summary>
    [Authored] public float Delay { get; set; }

    [Authored] public Wrap Wrap { get; set; }
    [Authored] public Ease Ease { get; set; } = Ease.Linear;

    /// <summary>Takes the place of <see cref="Ease"/>.</summary>
    [Authored] public Curve? Curve { get; set; }

    /// <summary>Slows down and speeds up with the game.</summary>
    [Authored] public bool Scaled { get; set; }

    /// <summary>Called at either end.</summary>
    [Authored] public CallbackList Finished { get; set; } = new();

    public bool IsMoving => Running && Wrap is (Wrap.Once or Wrap.ClampForever);

    public void PlayForward() => Play(1);

    public void PlayBackwards() => Play(-1);

    /// <summary>Goes back to where the present direction starts, and waits its delay again.</summary>
    public void ResetToBeginning()
    {
        _waited = 0;
        _time = _direction > 0 ? 0 : Duration;
        Show();
    }

    internal void Advance()
    {
        float delta = Scaled ? Time.Delta : Time.UnscaledDelta;
        if (_waited + Clock.Tolerance < Delay)
        {
            _waited += delta;
            return;
        }

        _time += delta * _direction;
        bool ended = Wrap is Wrap.Once or Wrap.ClampForever
            && (_direction > 0 ? _time + Clock.Tolerance >= Duration : _time <= Clock.Tolerance);
        if (ended)
            _time = _direction > 0 ? Duration : 0;
        Show();
        if (!ended)
            return;

        Enabled = false;
        Finished.Run();
    }

    protected internal override void OnEnable() => Loop.Current.Part<Tweens>().Add(this);

    protected internal override void OnDisable() => Loop.Current.Part<Tweens>().Remove(this);

    /// <summary>Sets the value at a part of the way; curves may lead beyond 0 and 1.</summary>
    protected abstract void Show(float part);

    protected void Restart(float seconds)
    {
        (Duration, Delay, _direction) = (seconds, 0, 1);
        ResetToBeginning();
        Enabled = true;
    }

    private void Show()
    {
        float part = Duration > 0 ? Wrap.Within(_time, Duration) / Duration : _direction > 0 ? 1 : 0;
        Show(Curve?.At(part) ?? Ease.At(part));
    }

    private void Play(int direction)
    {
        _direction = direction;
        Enabled = true;
    }
}
