/*
 * Turns the calls a table makes on its cell into calls of the same names on a script object held
 * by ScriptObject. Awake makes that object from LuaClassName, the later calls go to it, and
 * OnDestroy releases it. Push and Value go to the event tree instead, not to the script.
 */
namespace Client.Lua;

/// <summary>Lets an object of the scripts draw a table's rows. It draws many of them one after the other.</summary>
public sealed class NLuaTableCell : NTableCell
{
    private readonly ScriptObject _script;

    public NLuaTableCell() => _script = new(this, NConstValue.LuaTablePath);

    [Authored] public NTableView TableView { get; set; } = null!;

    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Nodes that the script uses by their names.</summary>
    [Authored(Optional = true)] public Node[] GameObjects { get; set; } = [];

    [Authored(Optional = true)] public NLuaWidgetBase[] LuaScripts { get; set; } = [];
    [Authored(Optional = true)] public NTreeRoot? m_treeRoot { get; set; }

    /// <summary>
    /// The tree is looked up at the first use and then kept; while none is found, each use searches
    /// again.
    /// </summary>
    public NTreeRoot? TreeRoot => m_treeRoot ??= Node.GetAbove<NTreeRoot>();

    public Dictionary<string, Node> GameObjectsMap => _script.Named(GameObjects);

    public string[] LuaInstanceIDs => NamedNodes.Keys(LuaScripts);

    public void InitLua() => _script.Make(LuaClassName);

    /// <summary>Gives the component a new object.</summary>
    public void ReloadLua() => InitLua();

    public void Push(string eventKey, object? data = null)
    {
        if (TreeRoot is { } root)
            root.Push(eventKey, data);
        else
            Log.Error("m_treeRoot == null!");
    }

    /// <summary>
    /// A null can mean that there is no tree, which is logged, or that the tree itself returned
    /// null for the key.
    /// </summary>
    public object? Value(string eventKey)
    {
        if (TreeRoot is { } root)
            return root.Value(eventKey);

        Log.Error("m-treeRoot == null, get value failed!");
        return null;
    }

    /// <summary>
    /// The same script object serves one row after another, so the script has to set everything
    /// that differs between rows, or the previous row's look remains.
    /// </summary>
    public override void DrawCell(int index, object? data) => _script.Call("DrawCell", index, data);

    public void DrawDisable() => _script.Call("DrawDisable");

    internal void OnClick() => _script.Call("OnClick");

    /// <summary>
    /// LuaClassName has to be set by now, since the object is made from it here.
    /// </summary>
    protected override void Awake() => InitLua();

    public override void OnStart() => _script.Call("OnStart");

    protected override void OnEnable() => _script.Call("OnEnable");

    protected override void OnDisable() => _script.Call("OnDisable");

    protected override void OnDestroy() => _script.Release();
}
