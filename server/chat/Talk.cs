using System.Net;

namespace Server;

/// <summary>How fast players speak, and what members whom the server plays are about to say. It is forgotten when the server stops.</summary>
internal sealed class Talk
{
    private const int MostAtOnce = 5, MostFromOneAddress = 20;
    private const long BreathMilliseconds = 10_000;

    private readonly Dictionary<long, List<long>> _paces = [];
    private readonly Quota<(IPAddress From, long Listener)> _addresses = new(MostFromOneAddress, seconds: 10);
    private readonly List<ComingLine> _coming = [];
    private DateTimeOffset _next = DateTimeOffset.MaxValue;

    /// <summary>Counts a line, or refuses it when the player speaks faster than others can read.</summary>
    /// <param name="from">The address of somebody elsewhere, unless he speaks to his room alone: one person can be many players.</param>
    /// <param name="listener">Who hears it alone; 0 for everybody, and below that a guild.</param>
    public void Speak(long player, IPAddress? from, long listener, long now)
    {
        if (!_paces.TryGetValue(player, out var lines))
            _paces[player] = lines = [];
        // The clock may have been set back since.
        lines.RemoveAll(time => Math.Abs(now - time) >= BreathMilliseconds);
        // To one alone an address says no more than a player.
        int share = listener > 0 ? MostFromOneAddress / MostAtOnce : 1;
        if (lines.Count >= MostAtOnce || from != null && !_addresses.TryTake((from, listener), share, now / 1000))
            throw new RefusedException(OwnError.TooFast);

        lines.Add(now);
    }

    public void Plan(ComingLine line)
    {
        _coming.Add(line);
        _next = _coming.Min(static coming => coming.Time);
    }

    /// <summary>What is still being typed in a guild.</summary>
    public IEnumerable<string> Coming(int guild) => _coming.Where(coming => coming.Guild == guild).Select(static coming => coming.Words);

    public bool IsDue(DateTimeOffset now) => _next <= now;

    public List<ComingLine> TakeDue(DateTimeOffset now)
    {
        var due = _coming.FindAll(coming => coming.Time <= now);
        _coming.RemoveAll(due.Contains);
        _next = _coming.Count > 0 ? _coming.Min(static coming => coming.Time) : DateTimeOffset.MaxValue;
        return due;
    }
}
