namespace Server;

/// <summary>Keeps the ports open at which a game had the server. Whoever still looks there is led to the one that has the players now.</summary>
internal sealed class Detour : IDisposable
{
    private const int MostSteps = 40;
    private static readonly TimeSpan Step = TimeSpan.FromMilliseconds(250);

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
                using (client)
                {
                    if (await Find(options.DataFolder) is { } to)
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

    /// <summary>The server may still be on its way, or begin anew elsewhere. Clients have the patience to wait for it here.</summary>
    private static async Task<ServerAddresses?> Find(string folder)
    {
        for (int step = 0; step < MostSteps; step++)
        {
            if (FolderClaim.Holder(folder) is { } place)
                return place;

            await Task.Delay(Step);
        }

        return null;
    }
}
