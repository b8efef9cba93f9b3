using Server;

namespace Desktop;

/// <summary>The game with its own server, which keeps its players on this machine.</summary>
internal static class LocalGame
{
    /// <param name="newcomer">Begins with nothing, and keeps nothing.</param>
    /// <param name="lessons">Newcomers begin with the tutorial.</param>
    /// <returns>What to dispose of at the end.</returns>
    /// <exception cref="IOException">The players or the game's tables can't be read.</exception>
    public static IDisposable Open(bool newcomer, bool lessons)
    {
        var options = new GameServerOptions { Log = static text => Log.Warning(text), Guide = lessons ? null : $"{NConstValue.IgnoreIntroId}," };
        if (newcomer)
            options = options with { DataFolder = Directory.CreateTempSubdirectory("hero-game").FullName };

        var server = new GameServer(options);
        NGameConfig.UseServer(server.Start().Web);
        GameStart.Begin();
        return server;
    }
}
