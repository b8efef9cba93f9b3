namespace Server;

/// <summary>Where the members of a battle wait for one another: at its beginning, and after each turn.</summary>
internal sealed class MeetingPoint
{
    /// <summary>The seconds that others may take once somebody is there, to load the battle or to see the end of a turn, and those until somebody is.</summary>
    private const int LongestLoading = 60, LongestDelay = 30, LongestTurn = 120;

    private readonly HashSet<long> _here = [];
    private int _longest = LongestLoading;
    private long? _since;

    /// <summary>Somebody waits for the others.</summary>
    public bool IsBusy => _here.Count > 0;

    public void Come(Room room, long player, long now)
    {
        if (_here.Count == 0)
            _since = now;
        _here.Add(player);
        LeaveTogether(room, now);
    }

    /// <summary>Whoever has gone waits for nobody.</summary>
    public void Leave(long player) => _here.Remove(player);

    /// <summary>Once all are there, they go on to the next one.</summary>
    public void LeaveTogether(Room room, long now)
    {
        if (!room.Members.TrueForAll(_here.Contains))
            return;

        _here.Clear();
        (_since, _longest) = (now, LongestDelay);
    }

    /// <summary>Who keeps the others waiting for too long. If nobody has come, that is the owner, whose device ends turns and the battle.</summary>
    public IEnumerable<long> Late(Room room, long now) => now - _since > (IsBusy ? _longest : LongestTurn)
        ? room.Members.Where(member => IsBusy ? !_here.Contains(member) : member == room.Owner)
        : [];
}
