using System.Net;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Listener(string host, int port, Journal log) : IDisposable
{
    /// <summary>How long clients may take to read what they were sent before the end.</summary>
    private static readonly TimeSpan Parting = TimeSpan.FromSeconds(1);

    private readonly Door<ClientConnection> _door = new(host, port, log);

    public int Port => _door.Place.Port;

    /// <summary>Told of players whose last connection here is gone, and from where it came.</summary>
    public Action<long, IPAddress?>? PlayerLeft { get; set; }

    public IEnumerable<long> Players => _door.All.Select(static client => client.Player).OfType<long>().Distinct();

    public void Open(Dispatcher dispatcher) => _door.Open(socket => new ClientConnection(socket, Leave), client => Serve(client, dispatcher));

    public bool Has(long player) => _door.All.Any(client => client.Player == player);

    /// <summary>How long nothing has come from a player who is here.</summary>
    public TimeSpan SilenceOf(long player) => TimeSpan.FromMilliseconds(Environment.TickCount64
        - _door.All.Where(client => client.Player == player).Select(static client => client.LastSign).DefaultIfEmpty(Environment.TickCount64).Max());

    public void ShowOut(long player)
    {
        foreach (var client in _door.All.Where(client => client.Player == player))
            client.Dispose();
    }

    /// <summary>Reaches players, never strangers.</summary>
    public void Send(byte[] frame, Func<long, bool> reaches)
    {
        foreach (var client in _door.All)
        {
            if (client.Player is { } player && reaches(player))
                client.Send(frame);
        }
    }

    public void Dispose()
    {
        _door.Dispose();
        ClientConnection[] here = [.. _door.All];
        Task.WaitAll([.. here.Select(static client => client.Finish())], Parting);
        foreach (var client in here)
            client.Dispose();
    }

    private async Task Serve(ClientConnection client, Dispatcher dispatcher)
    {
        await client.Serve(dispatcher, log);
        _door.Leave(client);
        client.Player = null;
    }

    private void Leave(long player, IPAddress? from)
    {
        if (!_door.IsClosed && !Has(player))
            PlayerLeft?.Invoke(player, from);
    }
}
