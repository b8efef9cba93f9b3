namespace Server;

/// <summary>
/// The one server of a data folder, for all programs on this machine. Whoever comes first runs it and the others join;
/// when the first one ends, one of those goes on in its place, so their players notice no more than a pause. Only a server that stands
/// alone is waited for: the next game would listen for this machine, and keep both the server and its other players out.
/// </summary>
public sealed class SharedServer(GameServerOptions options) : IDisposable
{
    private const int MostSteps = 40;
    private static readonly TimeSpan Step = TimeSpan.FromMilliseconds(250);

    private readonly Lock _change = new();
    private readonly Journal _log = new(options.Log);
    private FolderClaim? _claim;
    private GameServer? _server;
    private bool _ended;

    /// <summary>This program runs it.</summary>
    public bool IsOwn => _server != null;

    /// <exception cref="IOException">The server can't start, or the one that runs can't be found.</exception>
    public ServerAddresses Join()
    {
        for (int step = 0; step < MostSteps; step++)
        {
            if (TryServe(options) is { } own)
                return own;

            if (FolderClaim.Holder(options.DataFolder) is { } there)
            {
                _ = WaitForTurn(there);
                return there;
            }

            Thread.Sleep(Step);
        }

        throw new IOException($"Another program uses the players in {options.DataFolder}, but doesn't say where it listens.");
    }

    public void Dispose()
    {
        lock (_change)
        {
            if (_ended)
                return;

            _ended = true;
            _server?.Dispose();
            _claim?.Dispose();
        }
    }

    private async Task WaitForTurn(ServerAddresses place)
    {
        // Players look for a server that stands alone where it always is, and for a game's where they have left it.
        var next = options.StandsAlone ? options : options with { WebPort = new Uri(place.Web).Port, LobbyPort = place.Lobby, GamePort = place.Game, ChatPort = place.Chat };
        while (!_ended && FolderClaim.Holder(options.DataFolder) is not { StandsAlone: true })
        {
            await Task.Delay(Step);
            try
            {
                if (TryServe(next) != null)
                    return;
            }
            catch (IOException fault)
            {
                _log.Write(fault.Message, $"The server can't go on yet: {fault.Message}");
            }
        }
    }

    /// <summary>Null while another program serves.</summary>
    private ServerAddresses? TryServe(GameServerOptions with)
    {
        lock (_change)
        {
            if (_ended || FolderClaim.Take(options.DataFolder) is not { } claim)
                return null;

            var server = new GameServer(with);
            try
            {
                var addresses = server.Start();
                claim.Announce(addresses);
                (_claim, _server) = (claim, server);
                return addresses;
            }
            catch
            {
                server.Dispose();
                claim.Dispose();
                throw;
            }
        }
    }
}
