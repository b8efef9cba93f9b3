namespace Client.Ui;

/// <summary>Carries notices to all open panels of the scene. Nothing is kept for those that are closed.</summary>
[FoundAbove]
public sealed class NForestRoot : Component
{
    private static NForestRoot? m_Instance;

    /// <summary>Replaced as a whole, so that a broadcast under way goes on with the trees that it began with.</summary>
    private NForestTree[] m_eventList = [];

    public static NForestRoot? Instance => m_Instance.Alive() ? m_Instance : null;

    public static void Broadcast(string eventKey, object? data = null)
    {
        if (Instance is not { } root)
            return;

        foreach (var tree in root.m_eventList)
        {
            if (tree.Alive())
                tree.Broadcast(eventKey, data);
        }
    }

    public void AddEventListener(NForestTree forestEvent)
    {
        if (!m_eventList.Contains(forestEvent))
            m_eventList = [.. m_eventList, forestEvent];
    }

    public void RemoveEventListener(NForestTree forestEvent) =>
        m_eventList = Array.FindAll(m_eventList, t => t != forestEvent);

    protected override void Awake() => m_Instance = this;

    protected override void OnDestroy()
    {
        m_eventList = [];
        // The next scene's root may be there already.
        if (m_Instance == this)
            m_Instance = null;
    }
}
