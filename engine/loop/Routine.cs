using System.Collections;

namespace Engine;

/// <summary>
/// A sequence that runs over several frames. It yields null to go on in the next frame, a float for scaled seconds,
/// <see cref="EndOfFrame"/> to go on after drawing, or another routine to wait for it. However it ends, also when it
/// fails or is stopped, what it is using is disposed of.
/// </summary>
public sealed class Routine
{
    public static readonly object EndOfFrame = new();

    private readonly IEnumerator _steps;
    private double _wake;
    private int _frame;
    private bool _advancing;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        _steps = steps;
    }

    public bool Running { get; private set; } = true;

    internal Component Owner { get; }

    /// <summary>Shows something step by step. What only looks now and then how things are, or waits for others, takes longer steps.</summary>
    internal bool IsMoving => Running && _steps.Current is (null or < 0.25f);

    public void Stop()
    {
        Running = false;
        // One that stops itself still goes on to its next wait.
        if (!_advancing)
            (_steps as IDisposable)?.Dispose();
    }

    internal bool Due(bool endOfFrame) => _steps.Current switch
    {
        float => !endOfFrame && _wake <= Time.Now + Clock.Tolerance,
        Routine other => !endOfFrame && !other.Running,
        var what => ReferenceEquals(what, EndOfFrame) ? endOfFrame : !endOfFrame && _frame < Time.Frame,
    };

    internal void Advance()
    {
        if (!Running)
            return;

        bool more = false;
        _advancing = true;
        try
        {
            if (_steps.MoveNext())
            {
                Check(_steps.Current);
                more = true;
            }
        }
        finally
        {
            _advancing = false;
            if (!more || !Running)
                Stop();
        }

        _frame = Time.Frame;
        if (Running && _steps.Current is float seconds)
            _wake = Time.Now + seconds;
    }

    /// <exception cref="NotSupportedException">Nobody could tell when that is over.</exception>
    private static void Check(object? what)
    {
        if (what is not (null or float or Routine) && !ReferenceEquals(what, EndOfFrame))
            throw new NotSupportedException($"A routine can't wait for {what}, a {what.GetType().Name}.");
    }
}
