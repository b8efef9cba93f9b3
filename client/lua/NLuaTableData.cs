/*
 * Answers a table's questions about its rows by asking a script object, made in Awake from
 * LuaClassName and released in OnDestroy. The count and each row's data are asked for at each call
 * and not kept here, so the script's answers have to agree with each other.
 */
namespace Client.Lua;

/// <summary>Lets an object of the scripts supply a table's rows.</summary>
public sealed class NLuaTableData : NTableData
{
    private readonly ScriptObject _script;

    public NLuaTableData() => _script = new(this, NConstValue.LuaTablePath);

    [Authored] public NTableView TableView { get; set; } = null!;

    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Under this name the scripts keep the object.</summary>
    public string InstanceID => LuaScriptMgr.KeyOf(this);

    public void InitLua() => _script.Make(LuaClassName);

    /// <summary>Gives the component a new object.</summary>
    public void ReloadLua() => InitLua();

    /// <summary>
    /// Without a tree the callback is silently not registered. It gets only the data, whereas
    /// TreeData passes the key on as well.
    /// </summary>
    public void RegisterEvent(string eventKey, ScriptFunction callback) => TreeRoot?.AddListener(this, eventKey, (_, data) => callback(data));

    public override void InitData(object? data) => _script.Call("InitData", data);

    public override int CellCount() => _script.Ask<int>("CellCount");

    public override object? CellData(int index) => _script.Ask<object>("CellData", index);

    protected override void Awake() => InitLua();

    protected override void OnStart() => _script.Call("OnStart");

    protected override void OnEnable() => _script.Call("OnEnable");

    protected override void OnDisable() => _script.Call("OnDisable");

    protected override void TreeData(string? eventKey, object? data) => _script.Call("TreeData", eventKey, data);

    protected override void OnDestroy()
    {
        // The base class goes first, so anything it still passes on while ending finds the script
        // object in place.
        base.OnDestroy();
        _script.Release();
    }
}
