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
        string? text = Page(context, await _world.Task);
        if (text == null)
            context.Response.StatusCode = StatusCodes.Status404NotFound;
        else
            await context.Response.WriteAsync(text);
    }

    /// <summary>None for a page that isn't here. The notice must stay away: any text in it keeps the player out.</summary>
    private static string? Page(HttpContext context, World world) => context.Request.Path.Value! switch
    {
        "/serverlist/api/queryList" => ServerList(context.Request.Host, world.Addresses.Lobby),
        "/login/guest/guestlogin" when context.Request.Query["guest"].ToString() is { Length: > 0 } guest => "code=0&ext=" + world.Seal.Ticket(guest),
        "/login/check/getExt" => world.Seal.Ticket(context.Request.Query["zorqId"].ToString()),
        "/globalservice/account/accountList" => "[]",
        "/myip" => context.Connection.RemoteIpAddress?.ToString(),
        var path when path.StartsWith("/res/") && path.EndsWith("/NBundleInfos.bytes") => "ID@ElementName@FileName@Version@Extension@FileBytes\n",
        _ => null,
    };

    /// <param name="here">The address by which the client has found this machine.</param>
    private static string ServerList(HostString here, int lobby) => JsonSerializer.Serialize(new
    {
        errorCode = "0",
        data = new
        {
            resourceUrl = $"http://{here}/res",
            noticeUrl = $"http://{here}/notice.html",
            updateUrl = "",
            zones = new[] { new { id = 1, name = "The Road", host = here.Host, port = lobby } },
        },
    });
}
