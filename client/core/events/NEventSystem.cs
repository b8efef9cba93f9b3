/*
 * Keeps one NSystemEvents for each system name and passes calls on to it. CreateSystemEvents must
 * come first for a name; after that its events can be added, listened to and triggered. A trigger
 * goes through NSystemEvents to the NLogicEvent, which calls its listeners. Calls for an unknown
 * system log an error and do nothing else.
 */
namespace Client.Core;

/// <summary>
/// Lets one part of the game tell others that something changed without knowing who listens, also those that are no widgets of a panel.
/// Each login begins with new events and no listeners.
/// </summary>
public sealed class NEventSystem
{
    private Dictionary<string, NSystemEvents> m_systemEvents = [];

    /// <summary>
    /// Drops the declarations together with the listeners, so systems must be created again before
    /// anybody can register or trigger.
    /// </summary>
    public void CleanEvents() => m_systemEvents = [];

    public void CreateSystemEvents(string systemName, params IEnumerable<string> eventNames)
    {
        // The first declaration of a name stays with its listeners; the event names of a second
        // one are not merged into it.
        if (!m_systemEvents.TryAdd(systemName, new(systemName, eventNames)))
            Log.Error($"Can't create same system events, systemName:{systemName}");
    }

    public void AddEvent(string systemName, string eventName) => Find(systemName, "declare", eventName)?.AddEvent(eventName);

    public void AddEvents(string systemName, IEnumerable<string> eventNames) => Find(systemName, "declare")?.AddEvents(eventNames);

    public void AddListener(string systemName, string eventName, LogicEventDelegate callBackFunction) =>
        Find(systemName, "register", eventName)?.AddListener(eventName, callBackFunction);

    public void AddListener(object self, string systemName, string eventName, ScriptFunction callback) =>
        Find(systemName, "register", eventName)?.AddListener(self, eventName, callback);

    public void RemoveListener(string systemName, string eventName, LogicEventDelegate callBackFunction) =>
        Find(systemName, "remove", eventName)?.RemoveListener(eventName, callBackFunction);

    public void RemoveListener(string systemName, string eventName, ScriptFunction callback) =>
        Find(systemName, "remove", eventName)?.RemoveListener(eventName, callback);

    public void TriggerEvents(string systemName, string eventName, params object?[] param) =>
        Find(systemName, "trigger", eventName)?.TriggerEvents(eventName, param);

    /// <summary>
    /// The purpose and the event name only word the error; callers skip their call on null.
    /// </summary>
    private NSystemEvents? Find(string systemName, string purpose, string? eventName = null)
    {
        if (m_systemEvents.TryGetValue(systemName, out var found))
            return found;

        Log.Error($"Can't {purpose} inexistent system events, systemName:{systemName}{(eventName is null ? "" : ", eventName:" + eventName)}");
        return null;
    }
}
