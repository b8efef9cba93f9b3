/*
 * Holds the events of a system by name and hands registering, removal and triggering to the
 * matching NLogicEvent. Script functions are wrapped in a LogicEventDelegate first, and the
 * wrapper is remembered so that the same function can take it away later. Unknown event names are
 * logged and otherwise ignored.
 */
namespace Client.Core;

/// <summary>The events of one part of the game.</summary>
public sealed class NSystemEvents
{
    private readonly Dictionary<string, NLogicEvent> m_events;

    /// <summary>What stands for the functions of scripts among the listeners.</summary>
    private readonly Dictionary<(string EventName, ScriptFunction Function), LogicEventDelegate> m_luaFunctionMap = [];

    public NSystemEvents(string systemName, IEnumerable<string> eventNames)
    {
        SystemName = systemName;
        // ToDictionary throws on a repeated name, whereas AddEvent logs it and keeps the first
        // event.
        m_events = eventNames.ToDictionary(name => name, name => new NLogicEvent(name));
    }

    public string SystemName { get; }

    public void AddEvent(string eventName)
    {
        if (!m_events.TryAdd(eventName, new(eventName)))
            Log.Error($"Can't declare same eventName( {eventName} ) in System:{SystemName}");
    }

    public void AddEvents(IEnumerable<string> eventNames)
    {
        foreach (var name in eventNames)
            AddEvent(name);
    }

    public void AddListener(string eventName, LogicEventDelegate callBackFunction) =>
        Find(eventName, "register")?.AddListener(callBackFunction);

    /// <summary>The function gets <paramref name="self"/> before the event's own arguments.</summary>
    public void AddListener(object self, string eventName, ScriptFunction callback)
    {
        // With the arguments 5 and 7 the function receives self, 5, 7.
        LogicEventDelegate listener = param => callback([self, .. param]);
        // The key leaves self out: a function can listen to an event once, whichever object it is
        // registered with.
        if (m_luaFunctionMap.TryAdd((eventName, callback), listener))
            AddListener(eventName, listener);
        else
            Log.Error($"Can't register same lua callBack, eventName:{eventName}, system:{SystemName}");
    }

    public void RemoveListener(string eventName, LogicEventDelegate callBackFunction) =>
        Find(eventName, "remove", "SystemEvents")?.RemoveListener(callBackFunction);

    public void RemoveListener(string eventName, ScriptFunction callback)
    {
        // The event is looked up first, so an unknown name leaves the map untouched. A newly made
        // wrapper would not equal the registered one, hence the stored listener.
        if (Find(eventName, "remove") is { } found && m_luaFunctionMap.Remove((eventName, callback), out var listener))
            found.RemoveListener(listener);
    }

    public void TriggerEvents(string eventName, params object?[] param) => Find(eventName, "trigger", "SystemEvents")?.TriggerEvents(param);

    private NLogicEvent? Find(string eventName, string purpose, string place = "System")
    {
        if (m_events.TryGetValue(eventName, out var found))
            return found;

        Log.Error($"Can't {purpose} inexisten eventName( {eventName} ) in {place}:{SystemName}");
        return null;
    }
}
