namespace Client.Core;

/// <summary>Values by two keys.</summary>
public sealed class MultiKeyDictionary<TKey1, TKey2, TValue> : Dictionary<TKey1, Dictionary<TKey2, TValue>>
    where TKey1 : notnull
    where TKey2 : notnull
{
    /// <summary>All values of a first key. Asking makes room for them.</summary>
    public new Dictionary<TKey2, TValue> this[TKey1 key]
    {
        get => TryGetValue(key, out var values) ? values : base[key] = [];
        set => base[key] = value;
    }

    /// <summary>Makes no room for a first key that isn't there.</summary>
    public bool ContainsKey(TKey1 key1, TKey2 key2) => TryGetValue(key1, out var values) && values.ContainsKey(key2);
}
