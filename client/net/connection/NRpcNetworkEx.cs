namespace Client.Net;

/// <summary>
/// The connection to one server, which can be lost and opened again. It sends requests and finds each reply's callback;
/// their order and what to do about failures is up to <see cref="NManagerNet"/>.
/// </summary>
public sealed class NRpcNetworkEx
{
    private readonly Queue<byte[]> _requestPackets = [];
    private readonly Dictionary<string, DelegateRPC> _responseCallBack = [];
    private MessageHeaderInfo? _userHeadInfo = new();
    private RpcSocket? _socket;

    public DelegatePushRPC? pushrpc { get; set; }
    public Action<DisType>? exceptionrpc { get; set; }

    /// <summary>A connect is under way.</summary>
    public bool IsBeginConnect => _socket is { Opened: false };

    public bool IsConnect() => _socket is { Opened: true };

    /// <summary>Begins to connect, unless that is under way already.</summary>
    public void SendConnect(string host, int port)
    {
        if (IsBeginConnect)
            return;

        _socket?.Close();
        _socket = new(host, port);
    }

    /// <summary>Sends encoded messages as soon as there is a connection. A token that is sent again keeps its callback.</summary>
    public void RequestRpc(string requestname, DelegateRPC callback, IEnumerable<byte[]> args, string token)
    {
        _responseCallBack.TryAdd(token, callback);
        _requestPackets.Enqueue(Envelope.Request(requestname, _userHeadInfo, token, args));
    }

    /// <summary>The request with this token can still be answered.</summary>
    public bool Awaits(string token) => _responseCallBack.ContainsKey(token);

    public void RequestHeartBeat()
    {
        if (IsConnect())
            _socket!.Send(Envelope.HeartBeat);
    }

    /// <summary>Who asks, for the requests from now on.</summary>
    public void UpdateUserInfo(MessageHeaderInfo? userInfo) => _userHeadInfo = userInfo;

    /// <summary>Closes the connection and forgets what was to be sent and answered.</summary>
    public void OnDisconnected(string msg)
    {
        if (_socket is null)
            return;

        _socket.Close();
        _socket = null;
        _requestPackets.Clear();
        _responseCallBack.Clear();
        Log.Warning(msg);
    }

    /// <summary>Sends one request and handles one message, so that a burst of them is spread over frames.</summary>
    public void Update()
    {
        if (_socket is not { } socket)
            return;

        if (socket.Opened && _requestPackets.TryDequeue(out var frame))
            socket.Send(frame);

        if (socket.TryTake(out var message))
        {
            OnPackedReceived(message);
        }
        else if (socket.End is { } end)
        {
            OnDisconnected($"<Net> {end.Type}: {end.Message}");
            exceptionrpc?.Invoke(end.Type);
        }
    }

    private void OnPackedReceived(List<byte[]> message)
    {
        MessageHeaderResponse header;
        try
        {
            header = Envelope.Open<MessageHeaderResponse>(message);
        }
        catch (MalformedMessageException error)
        {
            Log.Warning($"<Net> OnPackedReceived Error! e.Message = {error.Message}");
            exceptionrpc?.Invoke(DisType.ReceivedError);
            return;
        }

        if (header.Name.Contains('#'))
            pushrpc?.Invoke(header.Name, new(message));
        else if (_responseCallBack.Remove(header.RequestToken, out var callback))
            callback(header.Error, new(message));
        else // It answers what was sent twice, or before the connection was lost.
            Log.Info($"<Net> OnPackedReceived Error! Pack Isnot Impl {header.RequestToken}");
    }
}
