using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>
/// Players who share an address: a family, a school class, or everybody whom a small provider connects. They can also be one stranger, whom a player
/// costs nothing. So in whatever others feel, an address elsewhere counts as one: as one who waits for a turn, who speaks, or who takes a place.
/// </summary>
internal static class Neighbours
{
    /// <summary>A class with some room to spare. So many of them can be here at once, and so many newcomers can begin in an hour.</summary>
    public const int Most = 40;

    /// <summary>
    /// The address of somebody elsewhere. Whoever is on this machine has none, since nothing is kept from its owner. Nobody comes from its other
    /// loopback addresses, but a test can be many strangers by them.
    /// </summary>
    public static IPAddress? Elsewhere(this Socket client)
    {
        var (from, here) = (((IPEndPoint)client.RemoteEndPoint!).Address, ((IPEndPoint)client.LocalEndPoint!).Address);
        return from.Equals(IPAddress.Loopback) || from.Equals(here) ? null : from;
    }

    /// <summary>Who counts as one: an address elsewhere with all its players, or a player of this machine.</summary>
    public static string Household(this Player player) => player.Address ?? $"{player.Id}";

    /// <summary>Who makes room where all places are taken: the first of whoever has most of them.</summary>
    public static T FirstOfMost<T, TWho>(this IEnumerable<T> places, Func<T, TWho> whose) =>
        places.GroupBy(whose).MaxBy(static own => own.Count())!.First();
}
