namespace Client.Platform;

/// <summary>The outside service that counts what players do.</summary>
public interface IAnalytics
{
    bool IsReady { get; }

    void Send(string eventType, IReadOnlyDictionary<string, string> eventValue);
}
