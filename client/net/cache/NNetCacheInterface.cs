using Google.Protobuf;

namespace Client.Net;

/// <summary>Holds one request of a kind, into which the following ones are merged.</summary>
public abstract class NNetCacheInterface
{
    private Action<IMessage, Action?>? m_sendCallback;
    private Action? _refused;

    protected IMessage? m_cache { get; set; }

    public void PushCache(IMessage message, Action<IMessage, Action?> sendCallback, Action? refused)
    {
        if (CacheMessage(message))
        {
            m_sendCallback = sendCallback;
            _refused = refused + _refused;
            CacheOver();
            return;
        }

        SendCache();
        sendCallback(message, refused);
    }

    public bool HasCache() => m_cache != null;

    public void SendCache()
    {
        var (message, send, refused) = (m_cache, m_sendCallback, _refused);
        ReInit();
        if (message != null)
            send?.Invoke(message, refused);
    }

    public void ReInit() => (m_cache, m_sendCallback, _refused) = (null, null, null);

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
