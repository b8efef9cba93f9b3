namespace Engine;

internal sealed class RoutineList
{
    private readonly List<Routine> _all = [];

    public void Add(Routine routine) => _all.Add(routine);

    public void Run(Loop loop, bool endOfFrame)
    {
        int count = _all.Count;
        for (int i = 0; i < count; i++)
        {
            if (_all[i].Running && _all[i].Due(endOfFrame))
                loop.Guard(static r => r.Advance(), _all[i]);
        }

        if (endOfFrame)
            _all.RemoveAll(static r => !r.Running);
    }

    /// <summary>One on these nodes is showing something step by step.</summary>
    public bool AnyMoves(Predicate<Node> on) => _all.Exists(r => r.IsMoving && on(r.Owner.Node));

    public void Stop(Component owner)
    {
        foreach (var routine in _all)
        {
            if (routine.Owner == owner)
                routine.Stop();
        }
    }

    public void Stop(Node node)
    {
        foreach (var routine in _all)
        {
            if (routine.Owner.Node == node)
                routine.Stop();
        }
    }
}
