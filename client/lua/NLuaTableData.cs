namespace Client.Lua;

/// <summary>Lets an object of the scripts supply a table's rows.</summary>
public sealed class NLuaTableData : NTableData
{
    [Authored] public NTableView TableView { get; set; } = null!;

    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Under this name the scripts keep the object.</summary>
    public string InstanceID => LuaScriptMgr.KeyOf(this);

    public void InitLua() => LuaScriptMgr.Instance?.GiveObject(this, NConstValue.LuaTablePath, LuaClassName);

    public void RegisterEvent(string eventKey, ScriptFunction callback) => TreeRoot?.AddListener(eventKey, (_, data) => callback(data));

    public override void InitData(object? data) => Call("InitData", data);

    public override int CellCount() => LuaScriptMgr.Instance is { } scripts ? scripts.CallOjectLuaFunction<int>(this, "CellCount") : 0;

    public override object? CellData(int index) => LuaScriptMgr.Instance?.CallOjectLuaFunction<object>(this, "CellData", index);

    protected override void Awake() => InitLua();

    protected override void OnStart() => Call("OnStart");

    protected override void OnEnable() => Call("OnEnable");

    protected override void OnDisable() => Call("OnDisable");

    protected override void TreeData(string? eventKey, object? data) => Call("TreeData", eventKey, data);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        LuaScriptMgr.Instance?.ReleaseObject(this);
    }

    private void Call(string function, params object?[] values) => LuaScriptMgr.Instance?.CallOjectLuaFunction(this, function, values);
}
