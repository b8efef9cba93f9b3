/*
 * Reads one client's bytes, cuts them into messages with a FrameReader, and sends the desk's
 * answer to each before it takes the next. Other threads can push frames through Send meanwhile,
 * so writes share a lock. Whatever ends the reading disposes the socket, and a failed write does
 * so too, which in turn ends the reading.
 */
using System.Net.Sockets;

namespace Server;

/// <summary>A client on one line. Whoever sends what can't be read is shown out; nobody else notices.</summary>
internal sealed class Visitor : IDisposable
{
    private const int ReadSize = 16 * 1024;
    /// <summary>
    /// In milliseconds. A client that stops reading holds up a sender, and those who wait for the
    /// lock, until this runs out; Send then closes the connection.
    /// </summary>
    private const int MostPatience = 5000;

    private readonly Socket _socket;
    private readonly Lock _sending = new();

    public Visitor(Socket socket)
    {
        _socket = socket;
        _socket.NoDelay = true;
        _socket.SendTimeout = MostPatience;
    }

    public async Task Serve(Desk desk, Action<string> log)
    {
        using var _ = this;
        try
        {
            var bytes = new byte[ReadSize];
            var reader = new FrameReader();
            // Zero bytes mean that the client has closed its side.
            while (await _socket.ReceiveAsync(bytes) is > 0 and var count)
            {
                reader.Append(bytes.AsSpan(0, count));
                // One receive can bring several messages or just a part of one.
                while (reader.TryRead(out var message))
                    Answer(message, desk);
            }
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            // The client is gone, or the server closes.
        }
        catch (Exception fault)
        {
            log($"Closed a connection: {fault.Message}");
        }
    }

    public void Send(byte[] frame)
    {
        try
        {
            lock (_sending)
                _socket.Send(frame);
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            Dispose();
        }
    }

    public void Dispose() => _socket.Dispose();

    private void Answer(List<byte[]> message, Desk desk)
    {
        var header = Envelope.Open<MessageHeaderRequest>(message);
        // A heartbeat gets no answer and never reaches the desk.
        if (header.Name != Envelope.HeartBeatName)
            Send(desk.Answer(header, message));
    }
}
