namespace Client.Net;

/// <summary>Sends the requests that are held back when its panel closes.</summary>
public sealed class NEventSendCache : Component
{
    private bool m_init;

    protected override void Start() => m_init = true;

    protected override void OnDisable()
    {
        if (m_init)
            NGlobal.MNetCache.SendCache();
    }
}
