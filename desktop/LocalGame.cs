using Server;

namespace Desktop;

/// <summary>The game with the server that keeps its players on this machine, which starts while the window opens.</summary>
internal sealed class LocalGame : IDisposable
{
    private const int UsualPort = 8080;

    private readonly SharedServer _server;
    private readonly Task<ServerAddresses> _joining;

    /// <param name="players">The folder where its players are kept; null for the usual one.</param>
    /// <param name="lessons">The steps of the tutorial that newcomers have done; null for what the demo says.</param>
    /// <param name="startLevel">Of new players.</param>
    /// <param name="bundles">The folder with what the game may download; null for what the content's build has packed.</param>
    /// <param name="zone">Where the server stands; null for here.</param>
    public LocalGame(string? players, string? lessons, int startLevel, string? bundles, TimeZoneInfo? zone)
    {
        var options = new GameServerOptions
        {
            Log = static text => Log.Warning(text), Guide = lessons, StartLevel = startLevel, Companion = static invitation => invitation.Start(Environment.ProcessPath!),
            Clock = new SteadyClock(zone),
        };
        if (bundles != null)
            options = options with { BundleFolder = bundles };
        if (players != null)
            options = options with { DataFolder = players };

        _server = new(options);
        _joining = Task.Run(_server.Join);
    }

    /// <summary>Plays on a server elsewhere.</summary>
    /// <param name="address">Such as 192.168.1.5, 192.168.1.5:8080 or http://play.example.org.</param>
    /// <exception cref="IOException">That is no address.</exception>
    public static void Visit(string address)
    {
        if (!address.Contains("://"))
            address = $"http://{address}" + (address.Contains(':') ? "" : $":{UsualPort}");
        if (!Uri.TryCreate(address, UriKind.Absolute, out var place))
            throw new IOException($"{address} is no address of a server.");

        NGameConfig.UseServer(place.GetLeftPart(UriPartial.Authority));
        GameStart.Begin();
    }

    /// <param name="scene">Comes in place of the login.</param>
    /// <exception cref="IOException">The players or the game's tables can't be read.</exception>
    public void Begin(string? scene = null)
    {
        var here = _joining.GetAwaiter().GetResult();
        NGameConfig.UseServer(here.Web);
        if (scene is null)
        {
            GameStart.Begin();
            return;
        }

        NPersistence.HostAndPort = $"{here.Host}:{here.Lobby}";
        GameStart.Begin(() => Scenes.Load(scene));
    }

    public void Dispose() => _joining.ContinueWith(_ => _server.Dispose()).Wait();
}
