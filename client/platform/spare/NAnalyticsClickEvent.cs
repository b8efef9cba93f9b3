namespace Client.Platform;

/// <summary>Tells which page a click on its node opens.</summary>
[Requires(typeof(EventListener))]
public sealed class NAnalyticsClickEvent : Component
{
    [Authored] public string EventId { get; set; } = "";

    protected override void Awake() => EventListener.Get(Node).Click += _ =>
    {
        if (EventId.Length > 0)
            NManagerAnalytics.Instance.OpenEvent(EventId);
    };
}
