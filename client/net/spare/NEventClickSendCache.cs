namespace Client.Net;

/// <summary>A click on its button sends the requests that are held back.</summary>
public sealed class NEventClickSendCache : Component
{
    internal void OnClick() => NGlobal.MNetCache.SendCache();
}
