using System.Collections.Concurrent;
using System.Net;

namespace Server;

/// <summary>Who is connected to a port. There is an end to how many can be, also from one address unless that is this machine's own.</summary>
internal sealed class Connections<T> where T : class, IConnection
{
    private const int Most = 500, Few = 4;

    /// <summary>Clients show every few seconds that they are there. Whoever hasn't for so many milliseconds won't be missed.</summary>
    private const int LongSilence = 30_000;

    private readonly ConcurrentDictionary<T, IPAddress?> _taken = [];

    public IEnumerable<T> All => _taken.Keys;

    /// <summary>
    /// Others make room if they must: at a full port the silent, or else those of the address that has most of them. Of these it is first the player who has
    /// most connections, then strangers, the silent, and whoever began last: a stranger can make up any number of lively players, but none who was here before.
    /// </summary>
    public void Take(T connection)
    {
        var from = connection.Socket.Elsewhere();
        var neighbours = from is null ? [] : _taken.Where(taken => from.Equals(taken.Value)).Select(static taken => taken.Key).ToArray();
        if (neighbours.Length >= Neighbours.Most)
            ShowOut(neighbours);
        else if (_taken.Count >= Most)
            ShowOut(_taken.Keys.Where(IsSilent).ToArray() is [_, ..] silent ? silent : Crowd() ?? _taken.Keys);
        _taken[connection] = from;
    }

    public void Leave(T connection) => _taken.TryRemove(connection, out _);

    /// <summary>The connections of the address elsewhere that has most, unless those are few everywhere.</summary>
    private IEnumerable<T>? Crowd() =>
        _taken.Where(static taken => taken.Value != null).GroupBy(static taken => taken.Value, static taken => taken.Key).MaxBy(Enumerable.Count) is { } most
        && most.Count() > Few ? most : null;

    private static bool IsSilent(T connection) => connection.LastSign <= Environment.TickCount64 - LongSilence;

    private void ShowOut(IEnumerable<T> connections)
    {
        var leaving = connections
            .OrderBy(connection => (connection.Player != null, !IsSilent(connection), -connection.Player, connection.LastSign))
            .FirstOfMost(static connection => connection.Player);
        Leave(leaving);
        leaving.Dispose();
    }
}
