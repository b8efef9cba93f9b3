using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;

namespace Server;

/// <summary>The few pages that a client reads before it can log in.</summary>
internal sealed class WebPages : IDisposable
{
    private const int Tries = 10;

    private readonly World _world;
    private readonly Action<string> _log;
    private readonly HttpListener _listener;

    public WebPages(World world, string host, int port, Action<string> log)
    {
        _world = world;
        _log = log;
        _listener = Listen(host, port, out var address);
        Address = address;
        _ = Serve();
    }

    public string Address { get; }

    public void Dispose() => _listener.Close();

    /// <summary>The listener can't choose a free port itself, and the one found for it may be taken a moment later.</summary>
    private static HttpListener Listen(string host, int port, out string address)
    {
        for (var tries = 1; ; tries++)
        {
            address = $"http://{host}:{(port == 0 ? FreePort(host) : port)}";
            var listener = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (port == 0 && tries < Tries)
            {
                listener.Close();
            }
        }
    }

    private static int FreePort(string host)
    {
        using var probe = new TcpListener(IPAddress.Parse(host), 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = await _listener.GetContextAsync();
                Answer(context.Request, context.Response);
            }
            catch (Exception) when (!_listener.IsListening)
            {
                return;
            }
            catch (Exception fault)
            {
                _log($"A page failed: {fault.Message}");
            }
        }
    }

    private void Answer(HttpListenerRequest request, HttpListenerResponse response)
    {
        var text = Page(request.Url!.AbsolutePath, name => request.QueryString[name] ?? "");
        response.StatusCode = (int)(text == null ? HttpStatusCode.NotFound : HttpStatusCode.OK);
        response.Close(Encoding.UTF8.GetBytes(text ?? ""), willBlock: false);
    }

    /// <summary>None for a page that isn't here. The notice must stay away: any text in it keeps the player out.</summary>
    private string? Page(string path, Func<string, string> value) => path switch
    {
        "/serverlist/api/queryList" => ServerList(),
        "/login/guest/guestlogin" when value("guest") != "" => "code=0&ext=" + _world.Seal.Ticket(value("guest")),
        "/login/check/getExt" => _world.Seal.Ticket(value("zorqId")),
        "/globalservice/account/accountList" => "[]",
        "/myip" => _world.Addresses.Host,
        _ when path.StartsWith("/res/") && path.EndsWith("/NBundleInfos.bytes") => "ID@ElementName@FileName@Version@Extension@FileBytes\n",
        _ => null,
    };

    private string ServerList() => JsonSerializer.Serialize(new
    {
        errorCode = "0",
        data = new
        {
            resourceUrl = Address + "/res",
            noticeUrl = Address + "/notice.html",
            updateUrl = "",
            zones = new[] { new { id = 1, name = "The Road", host = _world.Addresses.Host, port = _world.Addresses.Lobby } },
        },
    });
}
