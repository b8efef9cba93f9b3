/*
 * Keeps one callback list per key. AddListener creates it on first use, and Broadcast calls its
 * entries in order. OnDestroy drops the whole map, after which adding, removing and broadcasting
 * do nothing.
 */
namespace Client.Ui;

/// <summary>Callbacks by key. Nothing is stored, so nobody hears of what came before.</summary>
public abstract class NForestEvent : Component
{
    private Dictionary<string, TreeCallbacks>? m_eventMap = [];

    public void AddListener(string eventKey, TreeCallback callback)
    {
        if (m_eventMap is null)
            return;

        if (!m_eventMap.TryGetValue(eventKey, out var callbacks))
            m_eventMap[eventKey] = callbacks = new();
        if (!callbacks.Add(callback))
            Log.Error($"Forest Root Add Listener eventKey {eventKey}, callback has exit!");
    }

    public void RemoveListener(string eventKey, TreeCallback callback) =>
        m_eventMap?.GetValueOrDefault(eventKey)?.Remove(callback);

    public void Broadcast(string eventKey, object? data)
    {
        if (m_eventMap?.GetValueOrDefault(eventKey) is not { } callbacks)
            return;

        foreach (var callback in callbacks.All)
        {
            // Checked right before the call, since an earlier callback may have destroyed this
            // one's component while the array being walked stays the same.
            if (TreeCallbacks.Lives(callback))
                Loop.Current.Guard(static c => c.callback(c.eventKey, c.data), (callback, eventKey, data));
        }
    }

    protected override void OnDestroy() => m_eventMap = null;
}
