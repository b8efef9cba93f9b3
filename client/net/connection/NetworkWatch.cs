using System.Net;
using System.Net.NetworkInformation;

namespace Client.Net;

/// <summary>Tells a connection when the device has lost its network, which the connection itself would notice only minutes later.</summary>
internal sealed class NetworkWatch : IDisposable
{
    private readonly Action _lost;

    public NetworkWatch(IPEndPoint server, Action lost)
    {
        _lost = lost;
        // A server on this machine needs no network.
        if (!IPAddress.IsLoopback(server.Address))
            NetworkChange.NetworkAvailabilityChanged += OnChange;
    }

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= OnChange;

    private void OnChange(object? sender, NetworkAvailabilityEventArgs e)
    {
        if (!e.IsAvailable)
            _lost();
    }
}
