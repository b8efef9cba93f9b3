using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;

namespace Server;

/// <summary>The few pages that a client reads before it can log in.</summary>
internal sealed class WebPages : IDisposable
{
    private const int Tries = 10;

    private readonly HttpListener _listener;

    public WebPages(string host, int port)
    {
        _listener = Listen(host, port, out var address);
        Address = address;
    }

    public string Address { get; }

    public async void Open(World world, Action<string> log)
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = await _listener.GetContextAsync();
                Answer(context, world);
            }
            catch (Exception fault)
            {
                if (_listener.IsListening)
                    log($"A page failed: {fault.Message}");
            }
        }
    }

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
            catch (HttpListenerException fault)
            {
                listener.Close();
                if (port != 0 || tries == Tries)
                    throw new IOException($"Port {port} can't be used: {fault.Message}", fault);
            }
        }
    }

    private static int FreePort(string host)
    {
        using var probe = new TcpListener(IPAddress.Parse(host), 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private void Answer(HttpListenerContext context, World world)
    {
        try
        {
            var text = Page(context.Request.Url!.AbsolutePath, name => context.Request.QueryString[name] ?? "", world);
            context.Response.StatusCode = (int)(text == null ? HttpStatusCode.NotFound : HttpStatusCode.OK);
            context.Response.Close(Encoding.UTF8.GetBytes(text ?? ""), willBlock: false);
        }
        catch
        {
            // Nobody should wait for a page that can't be made.
            context.Response.Abort();
            throw;
        }
    }

    /// <summary>None for a page that isn't here. The notice must stay away: any text in it keeps the player out.</summary>
    private string? Page(string path, Func<string, string> value, World world) => path switch
    {
        "/serverlist/api/queryList" => ServerList(world.Addresses),
        "/login/guest/guestlogin" when value("guest") != "" => "code=0&ext=" + world.Seal.Ticket(value("guest")),
        "/login/check/getExt" => world.Seal.Ticket(value("zorqId")),
        "/globalservice/account/accountList" => "[]",
        "/myip" => world.Addresses.Host,
        _ when path.StartsWith("/res/") && path.EndsWith("/NBundleInfos.bytes") => "ID@ElementName@FileName@Version@Extension@FileBytes\n",
        _ => null,
    };

    private static string ServerList(ServerAddresses addresses) => JsonSerializer.Serialize(new
    {
        errorCode = "0",
        data = new
        {
            resourceUrl = addresses.Web + "/res",
            noticeUrl = addresses.Web + "/notice.html",
            updateUrl = "",
            zones = new[] { new { id = 1, name = "The Road", host = addresses.Host, port = addresses.Lobby } },
        },
    });
}
