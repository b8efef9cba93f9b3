using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Listener : IDisposable
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    /// <summary>How long clients may take to read what they were sent before the end.</summary>
    private static readonly TimeSpan Parting = TimeSpan.FromSeconds(1);

    private readonly TcpListener _listener;
    private readonly Connections<ClientConnection> _connections = new();
    private volatile bool _closed;

    public Listener(string host, int port) => _listener = Bind(host, port);

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    /// <summary>Told of players whose last connection here is gone.</summary>
    public Func<long, Task>? PlayerLeft { get; set; }

    public IEnumerable<long> Players => _connections.All.Select(static client => client.Player).OfType<long>().Distinct();

    public static TcpListener Bind(string host, int port)
    {
        var listener = new TcpListener(IPAddress.Parse(host), port);
        try
        {
            listener.Start();
            return listener;
        }
        catch (SocketException fault)
        {
            throw new IOException($"Port {port} of {host} can't be used: {fault.Message}", fault);
        }
    }

    public async void Open(Dispatcher dispatcher, Journal log)
    {
        while (!_closed)
        {
            try
            {
                var client = new ClientConnection(await _listener.AcceptSocketAsync());
                _connections.Take(client);
                _ = Task.Run(() => Serve(client, dispatcher, log));
            }
            catch (Exception fault)
            {
                if (_closed)
                    return;

                log.Write($"{fault.GetType()} at the door", $"A client didn't get in: {fault.Message}");
                await Task.Delay(Pause);
            }
        }
    }

    public bool Has(long player) => _connections.All.Any(client => client.Player == player);

    /// <summary>How long nothing has come from a player who is here.</summary>
    public TimeSpan SilenceOf(long player) => TimeSpan.FromMilliseconds(Environment.TickCount64
        - _connections.All.Where(client => client.Player == player).Select(static client => client.LastSign).DefaultIfEmpty(Environment.TickCount64).Max());

    public void ShowOut(long player)
    {
        foreach (var client in _connections.All.Where(client => client.Player == player))
            client.Dispose();
    }

    /// <summary>Reaches players, never strangers.</summary>
    public void Send(byte[] frame, Func<long, bool> reaches)
    {
        foreach (var client in _connections.All)
        {
            if (client.Player is { } player && reaches(player))
                client.Send(frame);
        }
    }

    public void Dispose()
    {
        _closed = true;
        _listener.Dispose();
        ClientConnection[] here = [.. _connections.All];
        Task.WaitAll([.. here.Select(static client => client.Finish())], Parting);
        foreach (var client in here)
            client.Dispose();
    }

    private async Task Serve(ClientConnection client, Dispatcher dispatcher, Journal log)
    {
        await client.Serve(dispatcher, log);
        _connections.Leave(client);
        if (!_closed && PlayerLeft is { } left && client.Player is { } player && !Has(player))
            await left(player);
    }
}
