using System.Net.Sockets;

namespace Server;

/// <summary>Tells how connections usually end from what is a fault.</summary>
internal static class Partings
{
    /// <summary>The client is gone or too slow, or makes room for others, or the server closes.</summary>
    public static bool IsParting(this Exception end) =>
        end is IOException { InnerException: SocketException or ObjectDisposedException } or ObjectDisposedException or OperationCanceledException;
}
