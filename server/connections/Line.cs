using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Line : IDisposable
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    private readonly TcpListener _listener;
    private readonly ConcurrentDictionary<Visitor, bool> _visitors = [];
    private volatile bool _closed;

    public Line(string host, int port)
    {
        _listener = new TcpListener(IPAddress.Parse(host), port);
        try
        {
            _listener.Start();
        }
        catch (SocketException fault)
        {
            throw new IOException($"Port {port} can't be used: {fault.Message}", fault);
        }
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public async void Open(Desk desk, Action<string> log)
    {
        while (!_closed)
        {
            try
            {
                Receive(new Visitor(await _listener.AcceptSocketAsync()), desk, log);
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

    public void Send(byte[] frame)
    {
        foreach (var visitor in _visitors.Keys)
            visitor.Send(frame);
    }

    public void Dispose()
    {
        _closed = true;
        _listener.Dispose();
        foreach (var visitor in _visitors.Keys)
            visitor.Dispose();
    }

    private async void Receive(Visitor visitor, Desk desk, Action<string> log)
    {
        _visitors.TryAdd(visitor, true);
        await visitor.Serve(desk, log);
        _visitors.TryRemove(visitor, out _);
    }
}
