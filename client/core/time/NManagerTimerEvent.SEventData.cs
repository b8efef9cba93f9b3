/*
 * Joins the callbacks of one event id to its span, which is fixed when it is made. The manager
 * asks Check with a time, calls Run on a match, and drops the entry once Empty tells that nobody
 * waits.
 */
namespace Client.Core;

public sealed partial class NManagerTimerEvent
{
    /// <summary>A span of time and who waits for it.</summary>
    public sealed class SEventData(string eventId, int startTimer, int endTimer)
    {
        private EventCallback? _waiting;

        public string EventId => eventId;
        public int StartTimer => startTimer;
        public int EndTimer => endTimer;

        public void AddEvent(EventCallback callback) => _waiting += callback;

        public void RemoveEvent(EventCallback callback) => _waiting -= callback;

        public bool Empty() => _waiting is null;

        /// <summary>
        /// Both ends count: a span from 100 to 200 matches at 100 and at 200, but not at 201.
        /// </summary>
        public bool Check(int serverTime) => StartTimer <= serverTime && serverTime <= EndTimer;

        public void Run() => _waiting?.Invoke(EventId);
    }
}
