using System.Net.Sockets;

namespace Server;

/// <summary>Somebody who is connected to one of the server's ports.</summary>
internal interface IConnection : IDisposable
{
    Socket Socket { get; }

    /// <summary>Whose requests come this way; null for a stranger.</summary>
    long? Player { get; }

    /// <summary>When something whole last came or went, in milliseconds.</summary>
    long LastSign { get; }
}
