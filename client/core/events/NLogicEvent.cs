namespace Client.Core;

/// <summary>One event and who listens to it.</summary>
public sealed class NLogicEvent(string eventName)
{
    private readonly List<LogicEventDelegate> m_callBacks = [];

    public string EventName => eventName;

    public void AddListener(LogicEventDelegate callBackFunction)
    {
        if (m_callBacks.Contains(callBackFunction))
            Log.Error($"Can't register same callBack in eventName:{EventName}");
        else
            m_callBacks.Add(callBackFunction);
    }

    public void RemoveListener(LogicEventDelegate callBackFunction) => m_callBacks.Remove(callBackFunction);

    /// <summary>Calls the listeners in the order in which they came, also those that come meanwhile.</summary>
    public void TriggerEvents(object?[] param)
    {
        for (int i = 0; i < m_callBacks.Count; i++)
            Loop.Current.Guard(static c => c.callback(c.param), (callback: m_callBacks[i], param));
    }
}
