namespace Client.Net;

/// <summary>A request from the moment it is sent until its reply.</summary>
public sealed class NetMessage(ENetType netType, string name, List<byte[]> args, DelegateRPC? callback)
{
    public ENetType netType { get; } = netType;
    public string name { get; } = name;

    /// <summary>The encoded messages.</summary>
    public List<byte[]> args { get; } = args;

    public DelegateRPC? callback { get; } = callback;

    /// <summary>Called instead when there won't be an answer: the server has refused this request or one before it, or its connection is lost.</summary>
    public Action? Refused { get; init; }

    /// <summary>What has sent it by itself; null for what the player waits for.</summary>
    public Action? Look { get; init; }

    /// <summary>The player waits for it although it goes to the chat.</summary>
    public bool IsAwaited { get; init; }

    /// <summary>By it the server knows a request that it has answered already, and repeats that answer.</summary>
    public string token { get; private set; } = NewToken();

    /// <summary>How often its connection was lost or couldn't be opened.</summary>
    public int Failures { get; set; }

    /// <summary>Lets the server take the request for a new one.</summary>
    public void RenewToken() => token = NewToken();

    private static string NewToken() => Guid.NewGuid().ToString();
}
