namespace Server;

/// <summary>Keeps the ports open at which a game had the server. Whoever still looks there is led to the one that has the players now.</summary>
internal sealed class Detour : IDisposable
{
    private readonly List<Door<Passage>> _doors = [];

    /// <exception cref="IOException">Another program has the ports.</exception>
    public Detour(ServerAddresses from, GameServerOptions options)
    {
        try
        {
            Open(new Uri(from.Web).Port, static to => new Uri(to.Web).Port);
            Open(from.Lobby, static to => to.Lobby);
            Open(from.Game, static to => to.Game);
            Open(from.Chat, static to => to.Chat);
        }
        catch
        {
            Dispose();
            throw;
        }

        void Open(int port, Func<ServerAddresses, int> there)
        {
            var door = new Door<Passage>(options.Host, port, new(options.Log));
            _doors.Add(door);
            door.Open(static socket => new Passage(socket), async client =>
            {
                // Read each time, since the server may have begun anew at another place.
                using (client)
                {
                    if (FolderClaim.Holder(options.DataFolder) is { } to)
                        await client.Lead(to.Host, there(to));
                }

                door.Leave(client);
            });
        }
    }

    public void Dispose()
    {
        foreach (var door in _doors)
        {
            door.Dispose();
            foreach (var client in door.All)
                client.Dispose();
        }
    }
}
