namespace Client.Ui;

/// <summary>What a tree root knows of one key: the last value, and who wants to hear of new ones.</summary>
public sealed class NTreeData
{
    private readonly TreeCallbacks m_callbackList = new();

    /// <summary>Null until the first push, never after it.</summary>
    public object? Data { get; set; }

    public bool AddCallback(TreeCallback callback) => m_callbackList.Add(callback);

    public bool RemoveCallback(TreeCallback callback) => m_callbackList.Remove(callback);

    public bool HasCallback(TreeCallback callback) => m_callbackList.Has(callback);

    /// <summary>A callback may push the key again; those after it then get the newer value.</summary>
    public void BroadCast(string eventKey)
    {
        foreach (var callback in m_callbackList.All)
        {
            if (TreeCallbacks.Lives(callback))
                Loop.Current.Guard(static c => c.callback(c.eventKey, c.Data), (callback, eventKey, Data));
        }
    }
}
