using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Line : IDisposable
{
    private const int MostVisitors = 500;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    private readonly TcpListener _listener;
    private readonly ConcurrentDictionary<Visitor, bool> _visitors = [];
    private volatile bool _closed;

    public Line(string host, int port) => _listener = Listen(host, port);

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public static TcpListener Listen(string host, int port)
    {
        var listener = new TcpListener(IPAddress.Parse(host), port);
        try
        {
            listener.Start();
            return listener;
        }
        catch (SocketException fault)
        {
            throw new IOException($"Port {port} can't be used: {fault.Message}", fault);
        }
    }

    public async void Open(Desk desk, Action<string> log)
    {
        while (!_closed)
        {
            try
            {
                var visitor = new Visitor(await _listener.AcceptSocketAsync());
                MakeRoom();
                _visitors.TryAdd(visitor, true);
                _ = Task.Run(() => Serve(visitor, desk, log));
            }
            catch (Exception fault)
            {
                if (_closed)
                    return;

                log($"A client didn't get in: {fault.Message}");
                await Task.Delay(Pause);
            }
        }
    }

    /// <summary>Told of players whose last connection here is gone.</summary>
    public Func<long, Task>? Left { get; set; }

    public IEnumerable<long> Players => _visitors.Keys.Select(static visitor => visitor.Player).OfType<long>().Distinct();

    public bool Has(long player) => _visitors.Keys.Any(visitor => visitor.Player == player);

    /// <summary>How long nothing has come from a player who is here.</summary>
    public TimeSpan SilenceOf(long player) => TimeSpan.FromMilliseconds(Environment.TickCount64
        - _visitors.Keys.Where(visitor => visitor.Player == player).Select(static visitor => visitor.LastSign).DefaultIfEmpty(Environment.TickCount64).Max());

    public void ShowOut(long player)
    {
        foreach (var visitor in _visitors.Keys.Where(visitor => visitor.Player == player))
            visitor.Dispose();
    }

    /// <summary>Reaches players, never strangers.</summary>
    public void Send(byte[] frame, Func<long, bool> reaches)
    {
        foreach (var visitor in _visitors.Keys)
        {
            if (visitor.Player is { } player && reaches(player))
                visitor.Send(frame);
        }
    }

    public void Dispose()
    {
        _closed = true;
        _listener.Dispose();
        foreach (var visitor in _visitors.Keys)
            visitor.Dispose();
    }

    private async Task Serve(Visitor visitor, Desk desk, Action<string> log)
    {
        await visitor.Serve(desk, log);
        _visitors.TryRemove(visitor, out _);
        if (!_closed && Left is { } left && visitor.Player is { } player && !Has(player))
            await left(player);
    }

    /// <summary>
    /// Strangers make room for players. Clients show every few seconds that they are there, so whoever has been silent for the
    /// longest won't be missed.
    /// </summary>
    private void MakeRoom()
    {
        if (_visitors.Count >= MostVisitors)
            _visitors.Keys.MinBy(visitor => (visitor.Player != null, visitor.LastSign))!.Dispose();
    }
}
