namespace Client.Net;

/// <summary>What can go wrong with a connection.</summary>
public enum DisType
{
    ConnectFailed,
    OnConnectFailed,
    /// <summary>A request wasn't answered in time.</summary>
    SendRequestFailed,
    Disconnect,
    /// <summary>The server sent what can't be understood.</summary>
    ReceivedError,
}
