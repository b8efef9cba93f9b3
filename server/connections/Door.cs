/*
 * Binds a port on construction and, from Open on, makes a client of each accepted socket with
 * greet, records it in _connections and serves it on the thread pool, so the loop can accept the
 * next at once. The end of serve removes nobody: its supplier has to call Leave. Dispose ends the
 * accepting but leaves the clients in All as they are, for the owner to part with.
 */
using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>Lets clients in at a port until it is closed. What goes wrong with one of them holds up nobody else.</summary>
internal sealed class Door<T>(string host, int port, Journal log) : IDisposable where T : class, IConnection
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    private readonly TcpListener _listener = Bind(host, port);
    private readonly Connections<T> _connections = new();
    private volatile bool _closed;

    public IPEndPoint Place => (IPEndPoint)_listener.LocalEndpoint;
    public bool IsClosed => _closed;

    /// <summary>Who is inside.</summary>
    public IEnumerable<T> All => _connections.All;

    /// <param name="serve">Ends when the client has gone.</param>
    public async void Open(Func<Socket, T> greet, Func<T, Task> serve)
    {
        while (!_closed)
        {
            try
            {
                var client = greet(await _listener.AcceptSocketAsync());
                _connections.Take(client);
                _ = Task.Run(() => serve(client));
            }
            catch (Exception fault)
            {
                // Dispose makes the waiting accept throw, and the flag tells that end from a real
                // fault.
                if (_closed)
                    return;

                log.Write($"{fault.GetType()} at the door", $"A client didn't get in: {fault.Message}");
                // An accept that keeps failing at once would otherwise spin and flood the journal.
                await Task.Delay(Pause);
            }
        }
    }

    public void Leave(T client) => _connections.Leave(client);

    public void Dispose()
    {
        // Set before the listener goes, or the loop could take its end for a fault.
        _closed = true;
        _listener.Dispose();
    }

    private static TcpListener Bind(string host, int port)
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
}
