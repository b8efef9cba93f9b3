/*
 * Tells from the operating system's network interfaces whether the device is only on a metered
 * connection.
 */
using System.Net.NetworkInformation;

namespace Client.Platform;

internal static class NetworkWays
{
    /// <summary>All that leads out counts what passes, as telephone networks do.</summary>
    public static bool AreCounted()
    {
        var ways = NetworkInterface.GetAllNetworkInterfaces()
            .Where(way => way.OperationalStatus == OperationalStatus.Up && way.NetworkInterfaceType != NetworkInterfaceType.Loopback)
            .Select(way => way.NetworkInterfaceType).ToArray();
        // All is true for an empty array, so without the length check a device that is offline
        // would count as metered.
        return ways.Length > 0 && ways.All(way => way is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2 or NetworkInterfaceType.Ppp);
    }
}
