namespace Engine;

/// <summary>What was read from files, by its address. Whatever nobody has asked for between two clean-ups goes with the second.</summary>
internal sealed class FileCache<T>
{
    private Dictionary<string, T> _asked = [];
    private Dictionary<string, T> _old = [];

    public T Get(string address, Func<string, T> read)
    {
        if (!_asked.TryGetValue(address, out var thing))
            _asked[address] = thing = _old.Remove(address, out var old) ? old : read(address);
        return thing;
    }

    public void Clean(Action<T> free)
    {
        foreach (var thing in _old.Values)
            free(thing);
        _old.Clear();
        (_old, _asked) = (_asked, _old);
    }
}
