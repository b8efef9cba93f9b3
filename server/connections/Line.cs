using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>One of the three ports that clients talk to.</summary>
internal sealed class Line : IDisposable
{
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    private readonly TcpListener _listener;
    private readonly ConcurrentDictionary<Visitor, Task> _visitors = [];
    private volatile bool _closed;

    public Line(string host, int port)
    {
        _listener = new TcpListener(IPAddress.Parse(host), port);
        _listener.Start();
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public async void Open(Desk desk, Action<string> log)
    {
        while (!_closed)
        {
            try
            {
                var visitor = new Visitor(await _listener.AcceptSocketAsync());
                _visitors[visitor] = visitor.Serve(desk, log).ContinueWith(_ => _visitors.TryRemove(visitor, out var _));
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

    /// <summary>Returns when nobody is being served any more.</summary>
    public void Dispose()
    {
        _closed = true;
        _listener.Dispose();
        var served = _visitors.ToArray();
        foreach (var (visitor, _) in served)
            visitor.Dispose();
        Task.WaitAll([.. served.Select(visitor => visitor.Value)], LongestFarewell);
    }
}
