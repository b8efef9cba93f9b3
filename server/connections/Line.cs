/*
 * Holds one listening port and the visitors seated at it; the port is bound in the constructor,
 * and Open begins to accept. Each visitor is served on a task of its own, gives up its seat when
 * that ends, and Left is called if the player has no other seat here. Questions about players and
 * frames for them go through the seats. Dispose stops the accepting, gives visitors a limited time
 * to finish, and then closes them.
 */
using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Line : IDisposable
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    /// <summary>How long clients may take to read what they were sent before the end.</summary>
    private static readonly TimeSpan Parting = TimeSpan.FromSeconds(1);

    private readonly TcpListener _listener;
    private readonly Seats<Visitor> _seats = new();
    private volatile bool _closed;

    public Line(string host, int port) => _listener = Listen(host, port);

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public static TcpListener Listen(string host, int port)
    {
        var listener = new TcpListener(IPAddress.Parse(host), port);
        try
        {
            // Start takes the port, so one that is in use shows here and not at the first accept.
            listener.Start();
            return listener;
        }
        catch (SocketException fault)
        {
            throw new IOException($"Port {port} of {host} can't be used: {fault.Message}", fault);
        }
    }

    public async void Open(Desk desk, Journal log)
    {
        while (!_closed)
        {
            try
            {
                var visitor = new Visitor(await _listener.AcceptSocketAsync());
                _seats.Take(visitor);
                _ = Task.Run(() => Serve(visitor, desk, log));
            }
            catch (Exception fault)
            {
                // Dispose sets the flag before it closes the listener, so an accept that fails
                // with the flag set is the normal end.
                if (_closed)
                    return;

                log.Write($"{fault.GetType()} at the door", $"A client didn't get in: {fault.Message}");
                await Task.Delay(Pause);
            }
        }
    }

    /// <summary>Told of players whose last connection here is gone.</summary>
    public Func<long, Task>? Left { get; set; }

    /// <summary>
    /// A player can have several visitors here and is still named once; OfType drops the nulls of
    /// strangers.
    /// </summary>
    public IEnumerable<long> Players => _seats.All.Select(static visitor => visitor.Player).OfType<long>().Distinct();

    public bool Has(long player) => _seats.All.Any(visitor => visitor.Player == player);

    /// <summary>How long nothing has come from a player who is here.</summary>
    public TimeSpan SilenceOf(long player) => TimeSpan.FromMilliseconds(Environment.TickCount64
        - _seats.All.Where(visitor => visitor.Player == player).Select(static visitor => visitor.LastSign).DefaultIfEmpty(Environment.TickCount64).Max());

    public void ShowOut(long player)
    {
        // This closes the sockets and no more. Each visitor's Serve then ends by itself, gives up
        // the seat and may call Left.
        foreach (var visitor in _seats.All.Where(visitor => visitor.Player == player))
            visitor.Dispose();
    }

    /// <summary>Reaches players, never strangers.</summary>
    public void Send(byte[] frame, Func<long, bool> reaches)
    {
        foreach (var visitor in _seats.All)
        {
            if (visitor.Player is { } player && reaches(player))
                visitor.Send(frame);
        }
    }

    public void Dispose()
    {
        _closed = true;
        _listener.Dispose();
        // Visitors give up their seats as they finish, so both steps below need the same fixed
        // list.
        Visitor[] here = [.. _seats.All];
        // Parting is the limit for all of them together, not for each.
        Task.WaitAll([.. here.Select(static visitor => visitor.Finish())], Parting);
        foreach (var visitor in here)
            visitor.Dispose();
    }

    private async Task Serve(Visitor visitor, Desk desk, Journal log)
    {
        // This counts on the visitor to catch its own faults; one that came out here would leave
        // the seat taken.
        await visitor.Serve(desk, log);
        // The seat goes first, or Has would still find this visitor. If a player's two connections
        // end one after the other, the first end finds the second seat and stays quiet, and the
        // second calls Left.
        _seats.Leave(visitor);
        if (!_closed && Left is { } left && visitor.Player is { } player && !Has(player))
            await left(player);
    }
}
