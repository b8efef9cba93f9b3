namespace Client.Ui;

/// <summary>
/// Lets the parts of one panel exchange values without knowing each other: whoever listens to a key gets every value that
/// is pushed under it, and the current one at once.
/// </summary>
[FoundAbove]
public sealed class NTreeRoot : Component
{
    /// <summary>The key under which a panel pushes what it was opened with.</summary>
    public const string IntentData = "_intentData";

    private Dictionary<string, NTreeData>? m_treeDataMap = [];

    /// <summary>What the panel was opened with, if this is a panel's root.</summary>
    public NIntent? PanelData => Find(IntentData)?.Data as NIntent;

    public void Push(string key, object? data = null)
    {
        if (m_treeDataMap is null)
            return;

        data ??= "";
        if (m_treeDataMap.TryGetValue(key, out var record))
        {
            record.Data = data;
            record.BroadCast(key);
        }
        else
        {
            m_treeDataMap[key] = new() { Data = data };
        }
    }

    public void AddListener(string listenerKey, TreeCallback callback)
    {
        if (m_treeDataMap is null)
            return;

        if (Find(listenerKey) is not { } record)
            m_treeDataMap[listenerKey] = record = new();
        if (!record.AddCallback(callback))
            Log.Info($"add listener {listenerKey} has exit!");
        if (record.Data != null)
            callback(listenerKey, record.Data);
    }

    /// <summary>For a callback such as a script's, which can't be taken back: it ends with its owner.</summary>
    public void AddListener(Component owner, string listenerKey, TreeCallback callback) =>
        AddListener(listenerKey, TreeCallbacks.Bind(owner, callback));

    /// <summary>Without a callback, forgets the key with its value.</summary>
    public void RemoveListener(string listenerkey, TreeCallback? callback)
    {
        if (callback is null)
            m_treeDataMap?.Remove(listenerkey);
        else
            Find(listenerkey)?.RemoveCallback(callback);
    }

    public object? Value(string key)
    {
        if (Find(key) is { } record)
            return record.Data;

        Log.Info($"value : {key} == null");
        return null;
    }

    /// <summary>The value, or the type's empty value when there is none of that type.</summary>
    public T? Value<T>(string key) => Value(key) is T value ? value : default;

    /// <summary>Whether anybody has pushed the key or listened to it.</summary>
    public bool HaveEventKey(string eventKey) => Find(eventKey) != null;

    protected override void OnDestroy() => m_treeDataMap = null;

    private NTreeData? Find(string key) => m_treeDataMap?.GetValueOrDefault(key);
}
