namespace Client.Platform;

/// <summary>The outside service that counts what players do.</summary>
public interface IAnalytics
{
    bool IsReady { get; }

    /// <summary>Who plays from now on, and how far the player is.</summary>
    void SetUser(string accountId, bool registered, string name, string zone, int level);

    /// <summary>The player has opened a page of the game. Services that count events needn't count these.</summary>
    void Open(string eventId, IReadOnlyDictionary<string, string> about)
    {
    }

    void Send(string eventType, IReadOnlyDictionary<string, string> eventValue);
}
