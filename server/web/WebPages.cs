using System.Collections.Specialized;
using System.Net;
using System.Text;
using System.Text.Json;
using System.Web;

namespace Server;

/// <summary>
/// The few pages that a client reads before it can log in. They are answered by hand, since a ready-made web server would
/// take a tenth of the game's start.
/// </summary>
internal sealed class WebPages : IDisposable
{
    private const string Notice = "/notice_";
    private const string NewerGameNeeded = "98";

    private readonly Door<PageConnection> _door;
    private readonly Journal _log;
    private readonly TaskCompletionSource<World> _world = new();

    public WebPages(string host, int port, Journal log)
    {
        _log = log;
        _door = new(host, port, log);
        _door.Open(static socket => new PageConnection(socket), Serve);
    }

    /// <summary>The address by which this machine finds it.</summary>
    public string Address => $"http://{new IPEndPoint(Near, _door.Place.Port)}";

    public string Host => Near.ToString();

    private IPAddress Near => _door.Place.Address is var at && at.Equals(IPAddress.Any) ? IPAddress.Loopback : at;

    public void Open(World world) => _world.SetResult(world);

    public void Dispose() => _door.Dispose();

    private async Task Serve(PageConnection client)
    {
        using (client)
            await client.Serve(Answer, _log);
        _door.Leave(client);
    }

    /// <summary>Null for a page that isn't here.</summary>
    private async Task<Stream?> Answer(Uri address, IPAddress client)
    {
        var world = await _world.Task;
        string path = Uri.UnescapeDataString(address.AbsolutePath);
        if (world.Bundles.Read(path) is { } bundle)
            return new MemoryStream(bundle);
        return Page(path, HttpUtility.ParseQueryString(address.Query), address, client, world) is { } text ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : null;
    }

    /// <summary>The notice must stay away when there is none: any text in it keeps the player out.</summary>
    private static string? Page(string path, NameValueCollection query, Uri address, IPAddress client, World world) => path switch
    {
        "/serverlist/api/queryList" => ServerList(query["version"], address, world),
        "/login/guest/guestlogin" when query["guest"] is { Length: > 0 } guest => "code=0&ext=" + world.Seal.Ticket(guest),
        "/login/check/getExt" => world.Seal.Badge(query["zorqId"] ?? ""),
        "/globalservice/account/accountList" => "[]",
        "/myip" => client.ToString(),
        _ when path.StartsWith(Notice) && path.EndsWith(".html") => world.Rules.Notice(path[Notice.Length..^".html".Length]),
        "/update.html" => "Get the newest game from where you got yours, and go on with all that you have.",
        _ => null,
    };

    /// <summary>The server's name is the key of a text, so that each client tells it in its own language.</summary>
    /// <param name="here">By which the client has found this machine. From there a game may have led it on to a server that listens elsewhere.</param>
    private static string ServerList(string? version, Uri here, World world) => JsonSerializer.Serialize(new
    {
        errorCode = version != null && GameVersion.Of(version) < GameVersion.Of(GameVersion.Current) ? NewerGameNeeded : "0",
        version = GameVersion.Current,
        data = new
        {
            resourceUrl = $"http://{here.Authority}{Bundles.Root}",
            noticeUrl = $"http://{here.Authority}/notice.html",
            updateUrl = $"http://{here.Authority}/update.html",
            zones = new[] { new { id = 1, name = "server_name", host = here.IsLoopback ? world.Addresses.Host : here.Host, port = world.Addresses.Lobby } },
        },
    });
}
