namespace Server;

/// <summary>What was said lately where many hear it, by rooms. It is forgotten when the server stops.</summary>
internal sealed class Talk
{
    private const int MostRooms = 1000;
    private const int KeptLines = 50;
    private const int MostAtOnce = 5;
    private const long BreathMilliseconds = 10_000;

    private readonly Dictionary<string, List<Msg>> _rooms = [];
    private readonly Dictionary<long, List<long>> _paces = [];
    private readonly List<ComingLine> _coming = [];
    private DateTimeOffset _next = DateTimeOffset.MaxValue;

    public IEnumerable<Msg> In(string room) => _rooms.GetValueOrDefault(room) ?? [];

    /// <summary>False when the player speaks faster than others can read.</summary>
    public bool MaySpeak(long player, long now)
    {
        if (!_paces.TryGetValue(player, out var lines))
            _paces[player] = lines = [];
        // The clock may have been set back since.
        lines.RemoveAll(time => Math.Abs(now - time) >= BreathMilliseconds);
        if (lines.Count >= MostAtOnce)
            return false;

        lines.Add(now);
        return true;
    }

    public void Add(Msg line)
    {
        if (!_rooms.TryGetValue(line.RoomId, out var lines))
        {
            if (_rooms.Count == MostRooms)
                _rooms.Remove(_rooms.MinBy(room => room.Value[^1].Time).Key);
            _rooms[line.RoomId] = lines = [];
        }

        lines.Add(line);
        if (lines.Count > KeptLines)
            lines.RemoveAt(0);
    }

    public void Plan(ComingLine line)
    {
        _coming.Add(line);
        _next = _coming.Min(static coming => coming.Time);
    }

    public bool IsDue(DateTimeOffset now) => _next <= now;

    public List<ComingLine> TakeDue(DateTimeOffset now)
    {
        var due = _coming.FindAll(coming => coming.Time <= now);
        _coming.RemoveAll(due.Contains);
        _next = _coming.Count > 0 ? _coming.Min(static coming => coming.Time) : DateTimeOffset.MaxValue;
        return due;
    }
}
