namespace Client.Platform;

/// <summary>The outside service that counts what players do.</summary>
public interface IAnalytics
{
    bool IsReady { get; }

    /// <summary>Who plays from now on, and how far the player is.</summary>
    void SetUser(string accountId, bool registered, string name, string zone, int level);

    void Send(string eventType, IReadOnlyDictionary<string, string> eventValue);
}
