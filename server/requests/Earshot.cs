using System.Net;

namespace Server;

/// <summary>
/// What players hear from each address elsewhere. Games read one message with each picture, so whoever is told more waits ever longer for all answers,
/// and then loses the connection. Nobody who plays comes near that.
/// </summary>
internal sealed class Earshot
{
    /// <summary>The milliseconds that a slow game takes for a message, and for all that may wait there at once.</summary>
    private const int ReadingTime = 100, LongestRow = 2000;

    private const int Many = 1000;

    /// <summary>When each listener will have read what has come from an address.</summary>
    private readonly Dictionary<(IPAddress From, long Listener), long> _read = [];

    /// <param name="from">Null on this machine, whose owner may do what he likes.</param>
    /// <param name="listeners">Each as often as he is told something.</param>
    /// <returns>The milliseconds for which the speaker has to pause, so that the others can read what has come from his address.</returns>
    public int Tell(IPAddress? from, IEnumerable<long> listeners)
    {
        if (from == null)
            return 0;

        long now = Environment.TickCount64, longest = 0;
        if (_read.Count > Many)
        {
            foreach (var (who, _) in _read.Where(one => one.Value <= now))
                _read.Remove(who);
        }

        foreach (long listener in listeners)
        {
            long row = Math.Max(0, _read.GetValueOrDefault((from, listener)) - now) + ReadingTime;
            _read[(from, listener)] = now + row;
            longest = Math.Max(longest, row);
        }

        return (int)Math.Max(0, longest - LongestRow);
    }
}
