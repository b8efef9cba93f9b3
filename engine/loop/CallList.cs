/*
 * Run first moves what is due out of the waiting list and only then calls it, so a call may add or
 * cancel others without upsetting the walk.
 */
namespace Engine;

/// <summary>Delayed calls in scaled time. Unlike routines they go on while their node is inactive.</summary>
internal sealed class CallList
{
    private readonly List<(Component Owner, Action Run, double Due)> _all = [];
    private readonly List<Action> _due = [];

    public void Add(Component owner, Action run, float seconds) => _all.Add((owner, run, Time.Now + seconds));

    /// <summary>
    /// Delegates are equal by target and method, so the same instance isn't needed.
    /// </summary>
    public void Cancel(Component owner, Action? run = null) =>
        _all.RemoveAll(c => c.Owner == owner && (run is null || c.Run == run));

    public void Run(Loop loop)
    {
        for (int i = 0; i < _all.Count;)
        {
            if (_all[i].Due > Time.Now + Clock.Tolerance)
            {
                i++;
                continue;
            }

            _due.Add(_all[i].Run);
            _all.RemoveAt(i);
        }

        // A call added from here, even with 0 seconds, waits for the next step.
        for (int i = 0; i < _due.Count; i++)
            loop.Guard(static run => run(), _due[i]);
        _due.Clear();
    }
}
