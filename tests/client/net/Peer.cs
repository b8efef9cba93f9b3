using System.Net;
using System.Net.Sockets;

namespace Client.Tests.Net;

/// <summary>The servers' end of all three connections, on real sockets. Each test says what they answer.</summary>
internal sealed class Peer : IDisposable
{
    private readonly HeldPort _port;
    private readonly TcpListener _listener;
    private readonly List<TcpClient> _clients = [];

    public Peer(int port = 0)
    {
        _port = new(port);
        _listener = new(IPAddress.Loopback, Port);
        _listener.Start();
        Task.Run(Accept);
    }

    public int Port => _port.Number;

    /// <summary>All requests in the order in which they came, by their names.</summary>
    public List<string> Names => Seen(request => request.Name);

    public int HeartBeats { get; private set; }

    /// <summary>How many were ever opened.</summary>
    public int Connections => _clients.Count;

    public List<string> Tokens => Seen(request => request.RequestToken);

    /// <summary>What to send back for a request: any bytes.</summary>
    public Func<MessageHeaderRequest, List<byte[]>, byte[]?> Answer { get; set; } = (request, _) => Envelope.Reply(request, 0, new SyncHeartResponse());

    private List<MessageHeaderRequest> Requests { get; } = [];

    /// <summary>Sends bytes that nobody asked for.</summary>
    public void Send(byte[] bytes) => Last.GetStream().Write(bytes);

    public void Cut() => Last.Close();

    /// <summary>Lets nobody in any more. The port stays this test's, so another peer can open there.</summary>
    public void Shut()
    {
        _listener.Stop();
        lock (_clients)
            _clients.ForEach(client => client.Close());
    }

    public void Dispose()
    {
        Shut();
        _port.Dispose();
    }

    private TcpClient Last
    {
        get
        {
            lock (_clients)
                return _clients[^1];
        }
    }

    private List<string> Seen(Func<MessageHeaderRequest, string> what)
    {
        lock (Requests)
            return [.. Requests.Select(what)];
    }

    private async Task Accept()
    {
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                lock (_clients)
                    _clients.Add(client);
                _ = Task.Run(() => Serve(client));
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        var buffer = new byte[4096];
        var reader = new FrameReader();
        try
        {
            for (int count; (count = await client.GetStream().ReadAsync(buffer)) > 0;)
            {
                reader.Append(buffer.AsSpan(0, count));
                while (reader.TryRead(out var message))
                {
                    var request = Envelope.Open<MessageHeaderRequest>(message);
                    if (request.Name == Envelope.HeartBeatName)
                    {
                        HeartBeats++;
                        continue;
                    }

                    byte[]? answer;
                    // Whoever sees a request may rely on its answer being chosen.
                    lock (Requests)
                    {
                        Requests.Add(request);
                        answer = Answer(request, message);
                    }

                    if (answer != null)
                        client.GetStream().Write(answer);
                }
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException or InvalidOperationException)
        {
            // One end has closed the connection.
        }
    }
}
