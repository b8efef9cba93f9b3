/*
 * Advances the waiting scene loads in the input phase, those of the highest unfinished priority
 * first, and drops the ones that are done.
 */
namespace Engine;

internal sealed class SceneLoads
{
    private readonly List<SceneLoad> _all = [];

    /// <summary>Scenes change before anything of the frame has begun to work in the old one.</summary>
    public SceneLoads() => Loop.Current.Every(Phase.Input, Advance);

    public void Add(SceneLoad load) => _all.Add(load);

    private void Advance()
    {
        int first = int.MinValue;
        foreach (var load in _all)
            first = load.Progress < 1 ? Math.Max(first, load.Priority) : first;

        // Counts by index because a Completed handler may load another scene, and adding to the
        // list would break a foreach.
        for (int i = 0; i < _all.Count; i++)
        {
            var load = _all[i];
            // A fully made load goes on regardless of priority, so it can finish once Hold is
            // released.
            if (load.Progress < 1 && load.Priority < first)
                continue;

            Loop.Current.Guard(static l => l.Advance(), load);
            if (load.Done)
                Loop.Current.Guard(static l => l.TellCompleted(), load);
        }

        _all.RemoveAll(static l => l.Done);
    }
}
