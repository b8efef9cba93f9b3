using System.Net;

namespace Client.Tests.Net;

internal static class WebServer
{
    /// <summary>Starts one on a free port.</summary>
    /// <param name="address">Ends without a slash.</param>
    public static HttpListener Start(out string address)
    {
        using var port = new HeldPort();
        address = $"http://127.0.0.1:{port.Number}";
        var web = new HttpListener { Prefixes = { address + "/" } };
        web.Start();
        return web;
    }
}
