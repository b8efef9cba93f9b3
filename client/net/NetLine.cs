namespace Client.Net;

/// <summary>One of the three ways to the servers, with the requests and pushes that go by it.</summary>
internal sealed class NetLine(ENetType type)
{
    private const float LongestSend = 8;

    public ENetType Type => type;
    public NRpcNetworkEx Net { get; set; } = new();
    public NNetPush Pushes { get; set; } = new();
    public string Host { get; set; } = "";
    public int Port { get; set; }

    /// <summary>The first is in flight; the others wait for its reply.</summary>
    public List<NetMessage> Messages { get; } = [];

    /// <summary>Those of a lost connection that go out again on the next one.</summary>
    public List<NetMessage> Kept { get; } = [];

    /// <summary>A request is in flight. Setting it restarts its time.</summary>
    public bool Sending
    {
        get;
        set
        {
            field = value;
            TimeLeft = LongestSend;
        }
    }

    /// <summary>How often the request in flight was sent again on this connection, since no answer came.</summary>
    public int Repeats { get; set; }

    private float TimeLeft { get; set; } = LongestSend;

    /// <summary>Counts the time of the request in flight; true when it is over, and it begins anew.</summary>
    public bool TimeIsOver()
    {
        TimeLeft -= Time.UnscaledDelta;
        if (TimeLeft > 0)
            return false;

        TimeLeft = LongestSend;
        return true;
    }
}
