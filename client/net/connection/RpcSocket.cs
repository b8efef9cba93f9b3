using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Net.Sockets;
using System.Threading.Channels;
using Channel = System.Threading.Channels.Channel;

namespace Client.Net;

/// <summary>
/// One TCP connection from its beginning to its end. It works on other threads. The game takes the messages out one
/// by one, and only after the last of them learns that the connection has ended.
/// </summary>
internal sealed class RpcSocket
{
    private const int MAX_READ = 14336;

    /// <summary>While the game is this far behind, the rest stays with the sender instead of filling the memory.</summary>
    private const int MostWaiting = 16;

    private readonly Channel<List<byte[]>> _received = Channel.CreateBounded<List<byte[]>>(MostWaiting);
    private readonly Channel<byte[]> _toSend = Channel.CreateUnbounded<byte[]>();
    private readonly CancellationTokenSource _closing = new();
    private volatile bool _opened;

    public RpcSocket(string host, int port) => Task.Run(() => Run(host, port));

    /// <summary>The connect succeeded, whatever came after that.</summary>
    public bool Opened => _opened;

    /// <summary>Why it has ended, once all messages are taken.</summary>
    public ConnectionLostException? End => _received.Reader.Completion.Exception?.InnerException as ConnectionLostException;

    public bool TryTake([NotNullWhen(true)] out List<byte[]>? message) => _received.Reader.TryRead(out message);

    public void Send(byte[] frame) => _toSend.Writer.TryWrite(frame);

    public void Close() => _closing.Cancel();

    private async Task Run(string host, int port)
    {
        try
        {
            // The system takes an empty name for this machine.
            if (host.Length == 0)
                throw new IOException("there is no address");

            using var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            await socket.ConnectAsync(host, port, _closing.Token);
            _opened = true;
            await using var stream = new NetworkStream(socket);
            using var network = new NetworkWatch((IPEndPoint)socket.RemoteEndPoint!, Close);
            await await Task.WhenAny(Read(stream), Write(stream));
        }
        catch (Exception error)
        {
            Close();
            _received.Writer.Complete(new ConnectionLostException(_opened ? DisType.Disconnect : DisType.OnConnectFailed, error));
        }
    }

    private async Task Read(NetworkStream stream)
    {
        var buffer = new byte[MAX_READ];
        var reader = new FrameReader();
        while (true)
        {
            int count = await stream.ReadAsync(buffer, _closing.Token);
            if (count == 0)
                throw new EndOfStreamException("the server closed it");

            reader.Append(buffer.AsSpan(0, count));
            while (reader.TryRead(out var message))
                await _received.Writer.WriteAsync(message, _closing.Token);
        }
    }

    private async Task Write(NetworkStream stream)
    {
        await foreach (var frame in _toSend.Reader.ReadAllAsync(_closing.Token))
            await stream.WriteAsync(frame, _closing.Token);
    }
}
