using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>Players who share an address: a family, a school class, or everybody whom a small provider connects.</summary>
internal static class Neighbours
{
    /// <summary>A class with some room to spare. So many of them can be here at once, and so many newcomers can begin in an hour.</summary>
    public const int Most = 40;

    /// <summary>The address of somebody elsewhere. Whoever is on this machine has none, since nothing is kept from its owner.</summary>
    public static IPAddress? Elsewhere(this Socket client)
    {
        var (from, here) = (((IPEndPoint)client.RemoteEndPoint!).Address, ((IPEndPoint)client.LocalEndPoint!).Address);
        return IPAddress.IsLoopback(from) || from.Equals(here) ? null : from;
    }
}
