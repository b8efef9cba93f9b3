/*
 * Advances due routines twice in each step, after the updates and after drawing; the second pass
 * also drops those that have ended.
 */
namespace Engine;

internal sealed class RoutineList
{
    private readonly List<Routine> _all = [];

    public void Add(Routine routine) => _all.Add(routine);

    public void Run(Loop loop, bool endOfFrame)
    {
        // Routines added during this pass wait for the next one.
        int count = _all.Count;
        for (int i = 0; i < count; i++)
        {
            if (_all[i].Running && _all[i].Due(endOfFrame))
                loop.Guard(static r => r.Advance(), _all[i]);
        }

        // Stopping only marks a routine, so the indices of a walk in progress hold until here.
        if (endOfFrame)
            _all.RemoveAll(static r => !r.Running);
    }

    /// <summary>One on these nodes is showing something step by step.</summary>
    public bool AnyMoves(Predicate<Node> on) => _all.Exists(r => r.IsMoving && on(r.Owner.Node));

    public void Stop(Component owner)
    {
        // What ends with one may start another.
        for (int i = 0; i < _all.Count; i++)
        {
            if (_all[i].Owner == owner)
                _all[i].Stop();
        }
    }

    /// <summary>
    /// Stops what components on this very node own, not what its children run.
    /// </summary>
    public void Stop(Node node)
    {
        for (int i = 0; i < _all.Count; i++)
        {
            if (_all[i].Owner.Node == node)
                _all[i].Stop();
        }
    }
}
