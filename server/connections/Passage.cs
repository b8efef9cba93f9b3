using System.Net.Sockets;

namespace Server;

/// <summary>Leads a client on to the place where the server listens now.</summary>
internal sealed class Passage(Socket socket) : IConnection
{
    private readonly TcpClient _server = new() { NoDelay = true };

    public Socket Socket => socket;
    public long? Player => null;
    public long LastSign { get; } = Environment.TickCount64;

    /// <summary>Ends when either of both has gone.</summary>
    public async Task Lead(string host, int port)
    {
        try
        {
            await _server.ConnectAsync(host, port);
            socket.NoDelay = true;
            await using NetworkStream client = new(socket), server = _server.GetStream();
            await Task.WhenAny(client.CopyToAsync(server), server.CopyToAsync(client));
        }
        catch (Exception end) when (end is SocketException || end.IsParting())
        {
            // The client tries again.
        }
    }

    public void Dispose()
    {
        socket.Dispose();
        _server.Dispose();
    }
}
