using System.Net;
using System.Net.Sockets;

namespace Client.Tests.Net;

/// <summary>
/// A port for one test's servers. While none of them listens there, nobody is answered: whoever takes just any free port gets another.
/// Its servers can still open there, since this never listens itself.
/// </summary>
internal sealed class HeldPort : IDisposable
{
    private readonly Socket _socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    public HeldPort(int number = 0) => _socket.Bind(new IPEndPoint(IPAddress.Loopback, number));

    public int Number => ((IPEndPoint)_socket.LocalEndPoint!).Port;

    public void Dispose() => _socket.Dispose();
}
