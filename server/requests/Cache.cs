namespace Server;

/// <summary>What takes long to work out and serves everybody for some seconds, such as rankings.</summary>
internal sealed class Cache(TimeProvider clock)
{
    private static readonly TimeSpan Time = TimeSpan.FromSeconds(10);

    private readonly Dictionary<object, object> _found = [];
    private DateTimeOffset _since;

    /// <param name="key">Names what it is, and all that it depends on.</param>
    public T Get<T>(object key, Func<T> find) where T : notnull
    {
        if ((clock.GetUtcNow() - _since).Duration() >= Time)
        {
            _found.Clear();
            _since = clock.GetUtcNow();
        }

        if (_found.TryGetValue(key, out var known))
            return (T)known;

        var found = find();
        _found[key] = found;
        return found;
    }
}
