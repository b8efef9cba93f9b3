/*
 * Joins a scripted widget to an event tree: Start finds the tree and listens for the authored key,
 * and what arrives goes to the script through Event.
 */
namespace Client.Lua;

/// <summary>Passes on to its script what the panel's parts push under a key.</summary>
public class NLuaLeafWidgetBase : NLuaWidgetBase
{
    [Authored(Optional = true)] public NTreeRoot? m_treeRoot { get; set; }
    [Authored] public string m_eventKey { get; set; } = "";

    public void TreeData(string eventKey, object? data) => Event(data);

    public void Push(string eventKey, object? data) => m_treeRoot?.Push(eventKey, data);

    public object? Value(string eventKey) => m_treeRoot?.Value(eventKey);

    /// <summary>
    /// Before Start has looked for the tree, this works only with an authored one. The callback
    /// gets the data without the key.
    /// </summary>
    public void RegisterEvent(string eventKey, ScriptFunction callback)
    {
        if (m_treeRoot is { } tree)
            tree.AddListener(this, eventKey, (_, data) => callback(data));
        else
            Log.Warning("RegisterEvent, but treeRoot == null");
    }

    protected override void Start()
    {
        base.Start();
        // An authored tree wins over the nearest one above. Without either, or with an empty key,
        // nothing is listened to.
        m_treeRoot ??= Node.GetAbove<NTreeRoot>();
        if (m_eventKey.Length > 0)
            m_treeRoot?.AddListener(m_eventKey, TreeData);
    }
}
