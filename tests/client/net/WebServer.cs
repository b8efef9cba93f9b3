using System.Net;
using System.Net.Sockets;

namespace Client.Tests.Net;

internal static class WebServer
{
    private const int Tries = 20;

    /// <summary>Starts one on a free port. Another test may take that a moment before, so this tries again.</summary>
    /// <param name="address">Ends without a slash.</param>
    public static HttpListener Start(out string address)
    {
        for (int tries = 1; ; tries++)
        {
            using var free = new TcpListener(IPAddress.Loopback, 0);
            free.Start();
            address = $"http://{free.LocalEndpoint}";
            free.Stop();
            var web = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                web.Start();
                return web;
            }
            catch (HttpListenerException) when (tries < Tries)
            {
            }
        }
    }
}
