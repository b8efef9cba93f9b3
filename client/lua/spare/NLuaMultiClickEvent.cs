namespace Client.Lua;

/// <summary>Lets scripts hear which of several nodes was clicked.</summary>
[Requires(typeof(EventListener))]
public sealed class NLuaMultiClickEvent : Component
{
    private ScriptFunction? luafunction;
    private object? luaObject;

    /// <summary>The place of the node clicked last, counted from 1.</summary>
    public int index { get; set; } = -1;

    [Authored] public Node[] allObjects { get; set; } = [];
    [Authored(Optional = true)] public Node? objectsParent { get; set; }

    public void AddClick(object? lobject, ScriptFunction function)
    {
        (luaObject, luafunction) = (lobject, function);
        EventListener.Get(Node).Click += _ => luafunction?.Invoke(luaObject);
    }

    /// <summary>One of the nodes was clicked. A node that stands in the list twice is told twice.</summary>
    public void EventClick(Node go)
    {
        for (int i = 0; i < allObjects.Length; i++)
        {
            if (allObjects[i] != go)
                continue;

            index = i + 1;
            luafunction?.Invoke(luaObject);
        }
    }

    protected override void OnDestroy() => (luafunction, luaObject) = (null, null);
}
