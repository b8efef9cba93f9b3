using Google.Protobuf;

namespace Client.Net;

/// <summary>Holds one request of a kind, into which the following ones are merged.</summary>
public abstract class NNetCacheInterface
{
    private Callback<IMessage>? m_sendCallback;

    protected IMessage? m_cache { get; set; }

    public void PushCache(IMessage message, Callback<IMessage> sendCallback)
    {
        if (CacheMessage(message))
        {
            m_sendCallback = sendCallback;
            CacheOver();
            return;
        }

        SendCache();
        sendCallback(message);
    }

    public bool HasCache() => m_cache != null;

    public void SendCache()
    {
        var (message, send) = (m_cache, m_sendCallback);
        ReInit();
        if (message != null)
            send?.Invoke(message);
    }

    public void ReInit() => (m_cache, m_sendCallback) = (null, null);

    /// <summary>Takes the request in; false if it has to go on its own, after the one that is held.</summary>
    protected abstract bool CacheMessage(IMessage message);

    /// <summary>The held request has changed.</summary>
    protected virtual void CacheOver() { }

    /// <summary>Adds up amounts by what they are for, in the order in which that came first.</summary>
    protected static OrderedDictionary<int, int> Sum(IEnumerable<(int For, int Count)> amounts)
    {
        var sums = new OrderedDictionary<int, int>();
        foreach (var (what, count) in amounts)
            sums[what] = sums.GetValueOrDefault(what) + count;
        return sums;
    }
}
