using System.Collections;

namespace Client.Ui;

/// <summary>
/// Lets texts rise one after the other, each on a tip of its own. The tips hang below its node and are used in turn; texts
/// that find none wait for the next ones.
/// </summary>
public abstract class ValueFloater : NTreeLeaf
{
    private readonly Queue<NEventProperty> queue = [];
    private readonly Queue<string[]> _pending = [];
    private List<NEventProperty> m_propertys = [];
    private bool m_showing;

    /// <summary>Seconds between two texts.</summary>
    protected abstract float Interval { get; }

    protected override void OnStart()
    {
        m_propertys = Node.GetAllBelow<NEventProperty>(alsoInactive: true);
        foreach (var tip in m_propertys)
            queue.Enqueue(tip);
    }

    protected override void OnDisable() => Clear();

    /// <summary>The texts of one tip.</summary>
    protected void Add(params string[] texts) => _pending.Enqueue(texts);

    /// <summary>Starts to show what was added.</summary>
    protected void Play()
    {
        if (!m_showing)
            StartRoutine(Feed());
    }

    /// <summary>Ends all tips and forgets what waits.</summary>
    protected void Clear()
    {
        StopRoutines();
        m_showing = false;
        _pending.Clear();
        foreach (var tip in m_propertys)
        {
            tip.Close();
            TakeBack(tip);
        }
    }

    /// <summary>Before the first text, and after the last one.</summary>
    protected virtual void Begin() { }

    protected virtual IEnumerator End()
    {
        yield break;
    }

    private IEnumerator Feed()
    {
        m_showing = true;
        Begin();
        while (_pending.Count > 0)
        {
            if (!queue.TryDequeue(out var tip))
            {
                Log.Warning("PlayEventValue ?? quene == 0!!!");
                break;
            }

            tip.Node.SetActive(true);
            tip.Show(_pending.Dequeue(), TakeBack);
            yield return Interval;
        }

        m_showing = false;
        for (var end = End(); end.MoveNext();)
            yield return end.Current;
    }

    private void TakeBack(NEventProperty tip)
    {
        if (!queue.Contains(tip))
            queue.Enqueue(tip);
    }
}
