namespace Engine;

/// <summary>All movements of a loop that code has started.</summary>
internal sealed class Motions
{
    private readonly List<Motion> _all = [];

    public Motions() => Loop.Current.Every(Phase.Animate, Advance);

    /// <summary>For shakes. Its own, so that nothing the game decides depends on what the player saw.</summary>
    public Random Random { get; } = new(1);

    public void Add(Motion motion) => _all.Add(motion);

    /// <summary>One of these nodes is soon at its goal.</summary>
    public bool AnyMoves(Predicate<Node> on) => _all.Exists(m => m.EndsSoon && on(m.Node));

    public void Stop(Node node)
    {
        foreach (var motion in _all)
        {
            if (motion.Node == node)
                motion.Stop();
        }
    }

    /// <summary>Two movements of one thing would tear at it: the later one wins.</summary>
    public void StopOthers(Motion motion)
    {
        foreach (var other in _all)
        {
            if (other.Hinders(motion))
                other.GiveWay();
        }
    }

    private void Advance()
    {
        int count = _all.Count;
        for (int i = 0; i < count; i++)
        {
            if (_all[i].Running && _all[i].Node.Alive())
                Loop.Current.Guard(static m => m.Motion.Advance(m.All), (Motion: _all[i], All: this));
        }

        _all.RemoveAll(static m => !m.Running || !m.Node.Alive());
    }
}
