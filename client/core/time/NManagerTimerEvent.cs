/*
 * Keeps two maps of spans, one on the server's clock and one on its time of day, and looks through
 * both in a routine that runs while Started is true. A span that contains the present time has its
 * callbacks run and is then removed, so a daily one must be added again for another day. Listeners
 * can be added before the worker starts, but ending it forgets them all.
 */
using System.Collections;

namespace Client.Core;

/// <summary>Calls back once when the server's time, or its time of day, comes into a span. It looks once a second.</summary>
public sealed partial class NManagerTimerEvent : Component
{
    private const int LookEvery = 1;

    private readonly Dictionary<string, SEventData> m_eventMap = [];
    private readonly Dictionary<string, SEventData> m_dayEventMap = [];
    private Routine? _looking;
    private bool m_started;

    public delegate void EventCallback(string eventId);

    public bool Started
    {
        get => m_started;
        set
        {
            // Setting the same value again must not start a second routine or interrupt the one
            // that runs.
            if (value == m_started)
                return;

            m_started = value;
            _looking?.Stop();
            if (value)
                _looking = StartRoutine(Look());
        }
    }

    /// <summary>Both ends belong to the span, in seconds of the server's clock.</summary>
    public void AddEventListener(string eventId, int startTime, int endTime, EventCallback callback) =>
        Add(m_eventMap, "AddEvent", eventId, startTime, endTime, callback);

    /// <summary>The span is one of each day, in seconds from the server's midnight.</summary>
    public void AddDayEventListener(string eventId, int dayStartTime, int dayEndTime, EventCallback callback) =>
        Add(m_dayEventMap, "AddDayEvent", eventId, dayStartTime, dayEndTime, callback);

    public void RemoveEventListener(string eventId, EventCallback callback) => Remove(m_eventMap, "Event", eventId, callback);

    public void RemoveDayEventListener(string eventId, EventCallback callback) => Remove(m_dayEventMap, "DayEvent", eventId, callback);

    public void StartWorker() => Started = true;

    public void EndWorker()
    {
        // Stopping comes with clearing, so a later StartWorker begins with no listeners. If a
        // callback ends the worker, Run finds the remaining ids gone and skips them.
        Started = false;
        m_eventMap.Clear();
        m_dayEventMap.Clear();
    }

    protected override void Awake() => NGlobal.MTimerEvent = this;

    protected override void OnDestroy()
    {
        EndWorker();
        // Another manager may have taken the slot since, and that one must stay.
        if (NGlobal.MTimerEvent == this)
            NGlobal.MTimerEvent = null;
    }

    private static void Add(Dictionary<string, SEventData> events, string what, string eventId, int start, int end, EventCallback callback)
    {
        // The first listener of an id sets its span. If 100 to 200 is there and someone adds 150
        // to 250, a warning is logged and the new callback waits for 100 to 200 like the first.
        if (!events.TryGetValue(eventId, out var data))
            events[eventId] = data = new(eventId, start, end);
        else if ((data.StartTimer, data.EndTimer) != (start, end))
            Log.Warning($"{what} {eventId} startTime or endTime is inconformity!");
        data.AddEvent(callback);
    }

    private static void Remove(Dictionary<string, SEventData> events, string what, string eventId, EventCallback callback)
    {
        if (!events.TryGetValue(eventId, out var data))
        {
            Log.Error($"{what} : {eventId} don't exit! so remove Event failed!");
            return;
        }

        // Taking away a callback that was not added changes nothing. The entry goes with its last
        // callback, so that the id can be added later with another span.
        data.RemoveEvent(callback);
        if (data.Empty())
            events.Remove(eventId);
    }

    private static void Run(Dictionary<string, SEventData> events, int time)
    {
        // Callbacks may add or remove listeners, so the loop goes over a copy of the keys and
        // looks each one up again before using it.
        foreach (string eventId in events.Keys.ToArray())
        {
            if (events.TryGetValue(eventId, out var data) && data.Check(time))
            {
                Run(data);
                events.Remove(eventId);
            }
        }
    }

    /// <summary>Who fails must not keep the others from ever being called.</summary>
    private static void Run(SEventData data)
    {
        try
        {
            data.Run();
        }
        catch (Exception e)
        {
            Log.Error($"The event {data.EventId} failed: {e}");
        }
    }

    private IEnumerator Look()
    {
        while (m_started)
        {
            // The wait below compares the clock with this value in both directions. If a login
            // sets it from 1000 back to 400, the difference is 600 and the next look follows at
            // once, where a plain subtraction would wait until 1001.
            int looked = NGlobal.MGame.ServerTime();
            Run(m_eventMap, looked);
            yield return null;
            // A frame has passed since the first map was run, so the time of day is asked anew.
            Run(m_dayEventMap, NGlobal.MGame.ServerDayTime());
            // A login can set the clock back.
            while (Math.Abs(NGlobal.MGame.ServerTime() - looked) < LookEvery)
                yield return null;
        }
    }
}
