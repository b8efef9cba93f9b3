/*
 * Carries requests over a TCP socket and advances only when Update is called, which connects,
 * reads what has arrived and then sends. RequestRpc merely queues; Send moves one request at a
 * time into m_sending, where it stays until it is answered or, for a push, until its last byte is
 * out. A lost connection rewinds that request, so it goes out again whole. After a time-out Update
 * stands still until RenewRpc or Open is called.
 */
using System.Net.Sockets;
using Google.Protobuf;

namespace Client.Net;

/// <summary>
/// A connection that does all its work in <see cref="Update"/>, without other threads, and needs nobody to look after it:
/// it has one request in flight, connects again by itself and then repeats that request. The game's own connections are
/// <see cref="NRpcNetworkEx"/>.
/// </summary>
public sealed class NRpcNetwork(string host, int port)
{
    /// <summary>What a request hears in place of the server's code when no answer came in time.</summary>
    public const int TimedOut = -4;

    /// <summary>
    /// In seconds. A frame that took 3 seconds advances the clock by only 0.1, so a stalled game
    /// doesn't use up a request's time at one stroke.
    /// </summary>
    private const double LongestFrame = 0.1;
    private const double PauseBeforeRetry = 0.5;
    private const int DecipherFailed = -2;

    private static readonly string[] SentInClear = [Envelope.HeartBeatName, "FinishPush"];

    private readonly Queue<NRpcRequest> _requestQueue = [];
    private readonly byte[] _buffer = new byte[4096];
    private FrameReader _reader = new();
    private MessageHeaderInfo _userHeadInfo = new();
    /// <summary>
    /// Survives a disconnect and a time-out, which is how the request comes to be repeated; only an
    /// answer, a fully sent push or Close empties it.
    /// </summary>
    private NRpcRequest? m_sending;
    private Socket? _socket;
    private Task? _connecting;
    private EState m_state = EState.SocketClose;
    private double _totalTime;
    private double _connectRetryTime;

    [Flags]
    private enum EState
    {
        /// <summary>The server has said nothing since the last connect, so it may not know who asks.</summary>
        SocketClose = 1,
        /// <summary>
        /// The next request queued carries the user's header; RequestRpc then clears the flag, so
        /// later ones go without it.
        /// </summary>
        UpdateUserInfo = 2,
        Stop = 4,
        /// <summary>
        /// Set by GiveUp. Until RenewRpc clears it, Update neither connects, receives nor sends,
        /// and the clock stands still.
        /// </summary>
        TimeOut = 8,
    }

    /// <summary>Takes the host's place after every other time-out.</summary>
    public string? OtherHost { get; init; }

    private DelegatePushRPC? pushrpc { get; set; }

    /// <summary>Also told <see cref="NManagerNet.ClosePush"/> whenever the connection is lost.</summary>
    public void InitPushCallBack(DelegatePushRPC rpc) => pushrpc = rpc;

    public void UpdateUserInfo(MessageHeaderInfo userInfo)
    {
        _userHeadInfo = userInfo;
        m_state |= EState.UpdateUserInfo;
    }

    /// <param name="callback">Gets -4 when there was no reply in time, and -2 for one that doesn't decipher.</param>
    public void RequestRpc(string name, double request_timeout, DelegateRPC? callback, bool ispush_message, List<byte[]> args)
    {
        // The token is made once for each request and Rewind leaves it alone, so a repeated
        // request carries the same one.
        var header = new MessageHeaderRequest { Name = name, RequestToken = Guid.NewGuid().ToString() };
        if (m_state.HasFlag(EState.UpdateUserInfo))
            header.UserInfo = _userHeadInfo;
        m_state &= ~EState.UpdateUserInfo;
        byte[][] parts = [.. SentInClear.Contains(name) ? args : args.Select(NRpcParams.Encrypt)];
        _requestQueue.Enqueue(new(header, parts, request_timeout, callback, ispush_message));
    }

    public void RequestRpc(string name, double request_timeout, DelegateRPC? callback, bool ispush_message, IMessage[] args) =>
        RequestRpc(name, request_timeout, callback, ispush_message, NRpcParams.CreateRpcParams(args));

    /// <summary>
    /// A finished attempt counts only after Connect has looked at its outcome and cleared
    /// _connecting.
    /// </summary>
    public bool IsConnected() => _socket is { Connected: true } && _connecting is null;

    public bool IsNetSending() => m_sending != null || _requestQueue.Count > 0;

    /// <summary>
    /// The request in flight is not touched.
    /// </summary>
    public void ClearRequestQueue() => _requestQueue.Clear();

    public void Open()
    {
        m_state &= ~EState.Stop;
        RenewRpc();
    }

    /// <summary>
    /// Drops all requests without calling them back. Without setStop, Update connects again after
    /// the pause; with it, nothing happens until Open. The queue is emptied after Disconnect, so
    /// whatever the push handler queues on hearing of the loss is dropped too.
    /// </summary>
    public void Close(bool setStop)
    {
        if (_socket != null)
            Disconnect();
        _requestQueue.Clear();
        m_sending = null;
        if (setStop)
            m_state |= EState.Stop;
    }

    /// <summary>Goes on after a time-out.</summary>
    public void RenewRpc()
    {
        // The request gets its whole time again: with 10 seconds allowed and the clock at 42, it
        // now lasts until 52.
        if (m_state.HasFlag(EState.TimeOut) && m_sending is { } request)
            request.Timeout = _totalTime + request.AllowedTime;
        m_state &= ~EState.TimeOut;
    }

    public void Update(double deltaTime)
    {
        if ((m_state & (EState.Stop | EState.TimeOut)) != 0)
            return;

        _totalTime += Math.Min(deltaTime, LongestFrame);
        try
        {
            // Receiving comes before sending, so an answer that is already here counts before its
            // time-out is checked, and the next request can leave in the same call.
            Connect();
            if (IsConnected())
                Receive();
            Send();
        }
        catch (Exception error)
        {
            Log.Warning($"<Net> {host}:{port}: {error.Message}");
            Disconnect();
        }
    }

    private void Connect()
    {
        if (_socket is null && _totalTime >= _connectRetryTime)
        {
            _socket = new(SocketType.Stream, ProtocolType.Tcp);
            // An even GFHost picks host and an odd one OtherHost, if there is one. GiveUp raises
            // the number, which is what makes them alternate.
            _connecting = _socket.ConnectAsync(NGameConfig.GFHost % 2 == 0 ? host : OtherHost ?? host, port);
        }

        if (_connecting is not { IsCompleted: true } done)
            return;

        _connecting = null;
        // Throws if the attempt failed, which leads through Update's catch to Disconnect and the
        // pause before the next attempt.
        done.GetAwaiter().GetResult();
        _socket!.Blocking = false;
    }

    private void Receive()
    {
        // The fields are read anew on each round, because a callback in OnMessage may close the
        // connection; then _socket is null and _reader is an empty one, and both loops end.
        while (_socket is { } socket && socket.Poll(0, SelectMode.SelectRead))
        {
            // Poll also reports a connection closed by the other side as readable; Receive then
            // returns 0.
            int count = socket.Receive(_buffer);
            if (count == 0)
                throw new EndOfStreamException("the server closed the connection");

            m_state &= ~EState.SocketClose;
            _reader.Append(_buffer.AsSpan(0, count));
            while (_reader.TryRead(out var message))
                OnMessage(message);
        }
    }

    private void OnMessage(List<byte[]> message)
    {
        var header = Wire.Decode<MessageHeaderResponse>(message.FirstOrDefault());
        int error = header.Error;
        var results = new NRpcParams();
        foreach (var part in message.Skip(1))
        {
            if (NRpcParams.Decrypt(part) is { } plain)
            {
                results.Add(plain);
                continue;
            }

            // One unreadable part spoils the whole answer: the callback gets this code and no
            // results, not the parts before it.
            error = DecipherFailed;
            results.Clear();
            break;
        }

        if (header.Name.Contains('#'))
        {
            pushrpc?.Invoke(header.Name, results);
        }
        else if (error == (int)ErrorCode.NOT_GET_LOCK)
        {
            // The same request is sent again from its first byte, with its header unchanged and
            // its deadline not extended.
            m_sending?.Rewind(null);
        }
        else if (m_sending is { } request)
        {
            // Emptied before the callback runs, so that if the callback throws, Disconnect finds
            // nothing to repeat.
            m_sending = null;
            request.Callback?.Invoke(error, results);
        }
    }

    private void Send()
    {
        if (m_sending is null && _requestQueue.TryDequeue(out var next))
        {
            // Time counts from here, not from queueing, and also runs while there is no connection
            // yet, so an unreachable server ends in a time-out too.
            next.Timeout = _totalTime + next.AllowedTime;
            if (m_state.HasFlag(EState.SocketClose))
                next.Rewind(_userHeadInfo);
            m_sending = next;
        }

        if (m_sending is not { } request)
            return;

        // The socket may take only part of a frame; Sent moves the start of Unsent on, and the
        // rest follows here or in a later Update.
        while (IsConnected() && request.Unsent.Length > 0 && _socket!.Poll(0, SelectMode.SelectWrite))
            request.Sent(_socket.Send(request.Unsent));

        if (request.IsPush && request.Unsent.Length == 0)
            m_sending = null;
        else if (_totalTime > request.Timeout)
            GiveUp(request);
    }

    private void GiveUp(NRpcRequest request)
    {
        NGameConfig.GFHost++;
        // Set before the callback, so that a callback that calls RenewRpc at once clears it again.
        // The request stays in m_sending, so its callback can be called again later, with an
        // answer or another time-out.
        m_state |= EState.TimeOut;
        request.Callback?.Invoke(TimedOut, []);
        Disconnect();
    }

    private void Disconnect()
    {
        m_state |= EState.SocketClose | EState.UpdateUserInfo;
        m_sending?.Rewind(_userHeadInfo);
        _connectRetryTime = _totalTime + PauseBeforeRetry;
        // The reader is replaced as well, since half a frame from the old connection would garble
        // the first one from the new. The handler is told last, when the fields already show the
        // loss.
        _socket?.Dispose();
        (_socket, _connecting, _reader) = (null, null, new());
        pushrpc?.Invoke(NManagerNet.ClosePush, []);
    }
}
