namespace Client.Net;

/// <param name="IsPush">Nobody waits for a reply.</param>
internal sealed record NRpcRequest(MessageHeaderRequest Header, byte[][] Args, double AllowedTime, DelegateRPC? Callback, bool IsPush)
{
    private byte[]? _frame;
    private int _sent;

    /// <summary>When it is too late for a reply, by the connection's clock.</summary>
    public double Timeout { get; set; }

    public ReadOnlySpan<byte> Unsent => (_frame ??= Frames.Write([Wire.Encode(Header), .. Args])).AsSpan(_sent);

    public void Sent(int bytes) => _sent += bytes;

    /// <summary>Begins anew, for a server that may not know who asks.</summary>
    public void Rewind(MessageHeaderInfo? user)
    {
        if (user != null)
            Header.UserInfo = user;
        (_frame, _sent) = (null, 0);
    }
}
