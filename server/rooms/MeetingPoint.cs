namespace Server;

/// <summary>Where the members of a battle wait for one another: at its beginning, and after each turn.</summary>
internal sealed class MeetingPoint
{
    /// <summary>The seconds that others may take to load the battle once somebody is there, and those for a turn until all have seen its end.</summary>
    private const int LongestLoading = 60, LongestTurn = 120;

    private readonly HashSet<long> _here = [];
    private int _longest = LongestLoading;
    private long? _since;

    /// <summary>Somebody waits for the others.</summary>
    public bool IsBusy => _here.Count > 0;

    public void Come(Room room, long player, long now)
    {
        _here.Add(player);
        _since ??= now;
        LeaveTogether(room, now);
    }

    /// <summary>Once all are there, they go on to the next one.</summary>
    public void LeaveTogether(Room room, long now)
    {
        if (!room.Members.TrueForAll(_here.Contains))
            return;

        _here.Clear();
        (_since, _longest) = (now, LongestTurn);
    }

    /// <summary>Who keeps the others waiting for too long. If nobody has come, that is the owner, whose device ends turns and the battle.</summary>
    public IEnumerable<long> Late(Room room, long now) => now - _since > _longest
        ? room.Members.Where(member => _here.Count > 0 ? !_here.Contains(member) : member == room.Owner)
        : [];
}
