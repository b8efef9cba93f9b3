using System.Collections.Concurrent;
using System.Net;

namespace Server;

/// <summary>Who is connected to a port. There is an end to how many can be, also from one address unless that is this machine's own.</summary>
internal sealed class Seats<T> where T : class, IGuest
{
    private const int Most = 500, MostFromElsewhere = 20;

    private readonly ConcurrentDictionary<T, IPAddress> _taken = [];

    public IEnumerable<T> All => _taken.Keys;

    /// <summary>
    /// Others make room if they must, strangers first. Clients show every few seconds that they are there, so whoever has been
    /// silent for the longest won't be missed.
    /// </summary>
    public void Take(T guest)
    {
        var (from, here) = (((IPEndPoint)guest.Socket.RemoteEndPoint!).Address, ((IPEndPoint)guest.Socket.LocalEndPoint!).Address);
        var neighbours = IPAddress.IsLoopback(from) || from.Equals(here) ? [] : _taken.Where(taken => taken.Value.Equals(from)).Select(static taken => taken.Key).ToArray();
        if (neighbours.Length >= MostFromElsewhere)
            ShowOut(neighbours);
        else if (_taken.Count >= Most)
            ShowOut(_taken.Keys);
        _taken[guest] = from;
    }

    public void Leave(T guest) => _taken.TryRemove(guest, out _);

    private void ShowOut(IEnumerable<T> guests)
    {
        var silent = guests.MinBy(static guest => (guest.Player != null, guest.LastSign))!;
        Leave(silent);
        silent.Dispose();
    }
}
