namespace Server;

/// <summary>
/// The one server of a data folder, for all programs on this machine. Whoever comes first runs it and the others join;
/// when the first one ends, one of those goes on in its place, so their players notice no more than a pause. A server that stands alone has
/// players elsewhere, whom a game can't let in. So a game gives the players back as soon as one asks for them, and waits for it when it is away.
/// </summary>
public sealed class SharedServer(GameServerOptions options) : IDisposable
{
    private const int MostSteps = 40;
    private static readonly TimeSpan Step = TimeSpan.FromMilliseconds(250);

    private readonly Lock _change = new();
    private readonly Journal _log = new(options.Log);
    private FolderClaim? _claim;
    private GameServer? _server;
    private IDisposable? _request;
    private Detour? _detour;
    private bool _ended;

    /// <summary>This program runs it.</summary>
    public bool IsOwn => _server != null;

    /// <exception cref="IOException">The server can't start, or the one that runs can't be found or is an older game's.</exception>
    public ServerAddresses Join()
    {
        for (int step = 0; step < MostSteps; step++)
        {
            if ((TryServe(options) ?? FolderClaim.Holder(options.DataFolder)) is { } place)
            {
                if (!options.StandsAlone && !place.StandsAlone && GameVersion.Of(place.Version) < GameVersion.Of(GameVersion.Current))
                    throw new PlayersException(PlayersFault.WithOlderGame, options.DataFolder, "an older game is still open. Close it and start this one again.");
                _ = Follow(place);
                return place;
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
            GiveBack();
            _request?.Dispose();
            _detour?.Dispose();
        }
    }

    /// <summary>Goes on with the players when nobody else does, and hands them over to a server that stands alone.</summary>
    /// <param name="place">Where this machine's players have found the server.</param>
    private async Task Follow(ServerAddresses place)
    {
        if (place.StandsAlone)
            return;

        // Players look for a server that stands alone where it always is, and for a game's where they have left it.
        var next = options.StandsAlone ? options : options with { WebPort = new Uri(place.Web).Port, LobbyPort = place.Lobby, GamePort = place.Game, ChatPort = place.Chat };
        while (!_ended && FolderClaim.Holder(options.DataFolder) is not { StandsAlone: true })
        {
            await Task.Delay(Step);
            try
            {
                if (!IsOwn)
                {
                    TryServe(next);
                }
                else if (FolderClaim.IsAskedFor(options.DataFolder))
                {
                    GiveBack();
                    LeadOn(place);
                }
            }
            catch (IOException fault)
            {
                _log.Write(fault.Message, $"The server can't go on yet: {fault.Message}");
            }
        }

        while (!options.StandsAlone && !LeadOn(place))
            await Task.Delay(Step);
    }

    /// <summary>Null while another program serves.</summary>
    private ServerAddresses? TryServe(GameServerOptions with)
    {
        lock (_change)
        {
            if (_ended)
                return null;
            if (with.StandsAlone)
                _request ??= FolderClaim.Ask(with.DataFolder);
            else if (FolderClaim.IsAskedFor(with.DataFolder))
                return null;
            if (FolderClaim.Take(with.DataFolder) is not { } claim)
                return null;

            _detour?.Dispose();
            _detour = null;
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
            finally
            {
                // It asks only once: if it can't begin now, the game had better go on.
                _request?.Dispose();
            }
        }
    }

    private void GiveBack()
    {
        lock (_change)
        {
            _server?.Dispose();
            _claim?.Dispose();
            (_server, _claim) = (null, null);
        }
    }

    /// <summary>False while another game keeps the place open.</summary>
    private bool LeadOn(ServerAddresses place)
    {
        lock (_change)
        {
            try
            {
                _detour ??= _ended ? null : new(place, options);
                return true;
            }
            catch (IOException)
            {
                return false;
            }
        }
    }
}
