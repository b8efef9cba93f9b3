/*
 * Copies bytes both ways between a client and the server's present address without looking into
 * them. Lead connects and runs one Pass for each direction over the same two sockets, so a fault
 * in one disposes both and thereby ends the other. Lead can return with the sockets still open, so
 * its caller has to dispose the passage.
 */
using System.Net.Sockets;

namespace Server;

/// <summary>Leads a client on to the place where the server listens now.</summary>
internal sealed class Passage(Socket client) : IConnection
{
    private readonly Socket _server = new(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };

    public Socket Socket => client;
    public long? Player => null;
    public long LastSign { get; } = Environment.TickCount64;

    /// <summary>Ends when both have said all.</summary>
    public async Task Lead(string host, int port)
    {
        try
        {
            client.NoDelay = true;
            await _server.ConnectAsync(host, port);
            await Task.WhenAll(Pass(client, _server), Pass(_server, client));
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            // The client tries again.
        }
    }

    public void Dispose()
    {
        client.Dispose();
        _server.Dispose();
    }

    private async Task Pass(Socket from, Socket to)
    {
        try
        {
            // These streams don't own their sockets, so their end closes neither while the other
            // direction still runs.
            await using NetworkStream source = new(from), target = new(to);
            await source.CopyToAsync(target);
            // Hands on that one side has finished, while answers can still come back.
            to.Shutdown(SocketShutdown.Send);
        }
        catch (Exception end) when (end is SocketException || end.IsParting())
        {
            Dispose();
        }
    }
}
