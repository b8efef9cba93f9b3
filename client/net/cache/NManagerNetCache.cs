using Google.Protobuf;

namespace Client.Net;

/// <summary>Holds requests back that come in bursts, such as one for each tap, so that one request does for all of them.</summary>
public sealed class NManagerNetCache
{
    private readonly Dictionary<string, NNetCacheInterface> m_cacheMap = new()
    {
        [nameof(Rpcs.SkillUp)] = new NSkillUpCache(),
        [nameof(Rpcs.UseConsumeItem)] = new NExpUpCache(),
    };

    /// <summary>Keeps a request for later, or sends it at once if it can't wait.</summary>
    /// <param name="sendCallback">Sends the request, with what is to be called if it is refused. Of several that became one, the last one's is used.</param>
    /// <param name="refused">Called for each of them, the last one's first.</param>
    public void PushCache(string requestName, IMessage message, Action<IMessage, Action?> sendCallback, Action? refused = null)
    {
        if (m_cacheMap.TryGetValue(requestName, out var cache))
        {
            cache.PushCache(message, sendCallback, refused);
            return;
        }

        Log.Warning($"CacheManager not init {requestName}!");
        sendCallback(message, refused);
    }

    /// <summary>Sends all that is held.</summary>
    public void SendCache()
    {
        foreach (var cache in m_cacheMap.Values)
            cache.SendCache();
    }

    /// <summary>Forgets what is held.</summary>
    public void ReInit()
    {
        foreach (var cache in m_cacheMap.Values)
            cache.ReInit();
    }

    public bool HasCache() => m_cacheMap.Values.Any(cache => cache.HasCache());
}
