namespace Client.Core;

/// <summary>A bag of named values that scenes, panels, requests, events and scripts hand to each other.</summary>
public sealed class NIntent
{
    private readonly Dictionary<object, object?> _data = [];

    public static NIntent Create() => new();

    public static NIntent With(params ReadOnlySpan<(object Key, object? Value)> values)
    {
        var bag = new NIntent();
        foreach (var (key, value) in values)
            bag.Push(key, value);
        return bag;
    }

    public void Push(object key, int value) => _data[key] = value;

    public void Push(object key, object? value) => _data[key] = value;

    /// <summary>The name that scripts use for numbers.</summary>
    public void PushDouble(object key, object? value) => Push(key, value);

    /// <summary>Replaces a value; a key that isn't there stays away.</summary>
    public void ChangeValue(object key, object? value)
    {
        if (_data.ContainsKey(key))
            _data[key] = value;
        else
            Log.Error($"NIntent ChangeValue() error - key = {key}");
    }

    public bool Remove(object key) => _data.Remove(key);

    public object? Value(object key) => _data.GetValueOrDefault(key);

    /// <summary>The value, or the type's empty value when there is none. A value of another type is a fault; numbers serve as enumerations.</summary>
    public T? Value<T>(object key) => Value(key) is { } value ? (T)value : default;

    public bool HaveKey(object key) => _data.ContainsKey(key);

    public bool HaveValue(object? value) => _data.ContainsValue(value);

    public void Clear() => _data.Clear();

    public int Count() => _data.Count;
}
