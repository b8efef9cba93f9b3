using System.Net;
using System.Net.Sockets;
using System.Threading.Channels;

namespace Server;

/// <summary>
/// A client on one of the ports. Whoever sends what can't be read, falls silent or doesn't read what is sent is shown out; nobody else notices.
/// </summary>
internal sealed class ClientConnection : IConnection
{
    private const int ReadSize = 16 * 1024;
    private const int LongestRequest = 256 * 1024;

    /// <summary>Twice the longest answer, since a game asks again when that takes a while. Hundreds who read nothing must still find room in the memory.</summary>
    private const int MostUnread = 512 * 1024;

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    private readonly Action<long, IPAddress?> _left;
    private readonly NetworkStream _stream;
    private readonly CancellationTokenSource _patience = new(Patience);
    private readonly Channel<byte[]> _toSend = Channel.CreateUnbounded<byte[]>();
    private Task _sending = Task.CompletedTask;
    private int _unread;

    /// <param name="socket">Leads to the client.</param>
    /// <param name="left">Told of each player whose connection it no longer is, and from where it comes.</param>
    public ClientConnection(Socket socket, Action<long, IPAddress?> left)
    {
        _left = left;
        From = socket.Elsewhere();
        Socket = socket;
        socket.NoDelay = true;
        _stream = new NetworkStream(socket, ownsSocket: true);
    }

    public Socket Socket { get; }

    /// <summary>The address of a client elsewhere.</summary>
    public IPAddress? From { get; }

    /// <summary>Whose it is now. Whoever goes on as somebody else, or ends it, has left.</summary>
    public long? Player
    {
        get;
        set
        {
            var before = field;
            field = value;
            if (before is { } gone && gone != value)
                _left(gone, From);
        }
    }

    public long LastSign { get; private set; } = Environment.TickCount64;

    public async Task Serve(Dispatcher dispatcher, Journal log)
    {
        using var _ = this;
        try
        {
            _sending = SendAll();
            var bytes = new byte[ReadSize];
            var reader = new FrameReader(LongestRequest);
            while (await _stream.ReadAsync(bytes, _patience.Token) is > 0 and var count)
            {
                reader.Append(bytes.AsSpan(0, count));
                while (reader.TryRead(out var message))
                    await Answer(message, dispatcher);
                // Signs of life wait for no turn, so whoever sent them without a pause would never let go of this thread.
                await Task.Yield();
            }
        }
        catch (Exception end) when (end.IsParting())
        {
            // There is nobody left to answer.
        }
        catch (Exception fault)
        {
            log.Write($"{fault.GetType()} on a connection", $"Closed a connection: {fault.Message}");
        }
    }

    /// <summary>Returns at once; frames arrive in the order in which they were sent.</summary>
    public void Send(byte[] frame)
    {
        if (Interlocked.Add(ref _unread, frame.Length) > MostUnread)
            Dispose();
        else
            _toSend.Writer.TryWrite(frame);
    }

    /// <summary>Ends when all is sent. Nothing more will be.</summary>
    public Task Finish()
    {
        _toSend.Writer.TryComplete();
        return _sending;
    }

    public void Dispose()
    {
        _toSend.Writer.TryComplete();
        _stream.Dispose();
    }

    private async Task SendAll()
    {
        try
        {
            await foreach (var frame in _toSend.Reader.ReadAllAsync())
            {
                await _stream.WriteAsync(frame);
                Interlocked.Add(ref _unread, -frame.Length);
            }
        }
        catch (Exception end) when (end.IsParting())
        {
            Dispose();
        }
    }

    private async Task Answer(List<byte[]> message, Dispatcher dispatcher)
    {
        LastSign = Environment.TickCount64;
        _patience.CancelAfter(Patience);
        var header = Envelope.Open<MessageHeaderRequest>(message);
        if (header.Name != Envelope.HeartBeatName)
            await dispatcher.Answer(this, header, message);
    }
}
