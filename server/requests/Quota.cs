namespace Server;

/// <summary>How much of something each may have within a time.</summary>
internal sealed class Quota<T>(int most, int seconds) where T : notnull
{
    private readonly Dictionary<T, int> _taken = [];
    private long _period;

    /// <returns>False if it was too much, and nothing is taken.</returns>
    public bool TryTake(T who, int amount, long now)
    {
        if (now / seconds != _period)
        {
            _taken.Clear();
            _period = now / seconds;
        }

        int taken = _taken.GetValueOrDefault(who) + amount;
        if (taken > most)
            return false;

        _taken[who] = taken;
        return true;
    }
}
