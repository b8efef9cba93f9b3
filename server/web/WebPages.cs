using System.Net;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>The few pages that a client reads before it can log in.</summary>
internal sealed class WebPages : IDisposable
{
    private const int MostVisitors = 500;
    private const int LongestBody = 64 * 1024;
    private const string Notice = "/notice_";
    private const string NewerGameNeeded = "98";

    private readonly WebApplication _web;
    private readonly TaskCompletionSource<World> _world = new();

    public WebPages(string host, int port)
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
        {
            options.Listen(IPAddress.Parse(host), port);
            options.Limits.MaxConcurrentConnections = MostVisitors;
            options.Limits.MaxRequestBodySize = LongestBody;
        });
        _web = builder.Build();
        _web.Run(Answer);
        _web.StartAsync().GetAwaiter().GetResult();
    }

    public string Address => _web.Urls.First();

    public void Open(World world) => _world.SetResult(world);

    public void Dispose() => _web.DisposeAsync().AsTask().Wait();

    private async Task Answer(HttpContext context)
    {
        var world = await _world.Task;
        if (Bundles.PathOf(world.BundleFolder, context.Request.Path.Value!) is { } bundle)
            await context.Response.SendFileAsync(bundle);
        else if (Page(context, world) is { } text)
            await context.Response.WriteAsync(text);
        else
            context.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    /// <summary>None for a page that isn't here. The notice must stay away: any text in it keeps the player out.</summary>
    private static string? Page(HttpContext context, World world) => context.Request.Path.Value! switch
    {
        "/serverlist/api/queryList" => ServerList(context.Request, world),
        "/login/guest/guestlogin" when context.Request.Query["guest"].ToString() is { Length: > 0 } guest => "code=0&ext=" + world.Seal.Ticket(guest),
        "/login/check/getExt" => world.Seal.Badge(context.Request.Query["zorqId"].ToString()),
        "/globalservice/account/accountList" => "[]",
        "/myip" => context.Connection.RemoteIpAddress?.ToString(),
        var path when path.StartsWith(Bundles.Root + "/") && path.EndsWith("/NBundleInfos.bytes") => Bundles.None,
        var path when path.StartsWith(Notice) && path.EndsWith(".html") => world.Rules.Notice(path[Notice.Length..^".html".Length]),
        "/update.html" => "The servers speak with newer games only. Get the newest one from where you got yours, and go on with all that you have.",
        _ => null,
    };

    private static string ServerList(HttpRequest request, World world)
    {
        // The address by which the client has found this machine.
        var here = request.Host;
        return JsonSerializer.Serialize(new
        {
            errorCode = IsTooOld(request.Query["version"].ToString(), world.OldestGame) ? NewerGameNeeded : "0",
            data = new
            {
                resourceUrl = $"http://{here}{Bundles.Root}",
                noticeUrl = $"http://{here}/notice.html",
                updateUrl = $"http://{here}/update.html",
                zones = new[] { new { id = 1, name = "The Road", host = here.Host, port = world.Addresses.Lobby } },
            },
        });
    }

    private static bool IsTooOld(string version, Version oldest) => Version.TryParse(version, out var its) && its < oldest;
}
