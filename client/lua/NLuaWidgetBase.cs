namespace Client.Lua;

/// <summary>A component whose behaviour is an object of the scripts.</summary>
public class NLuaWidgetBase : Component
{
    private readonly ScriptObject _script;
    private bool beInitLua;

    public NLuaWidgetBase() => _script = new(this, NConstValue.LuaWidgetPath);

    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Nodes that the script uses by their names.</summary>
    [Authored(Optional = true)] public Node[] GameObjects { get; set; } = [];

    [Authored(Optional = true)] public NLuaWidgetBase[] LuaScripts { get; set; } = [];

    public Dictionary<string, Node> GameObjectsMap => _script.Named(GameObjects);

    /// <summary>Under this name the scripts keep the object.</summary>
    public string InstanceID => LuaScriptMgr.KeyOf(this);

    public string[] LuaInstanceIDs => NamedNodes.Keys(LuaScripts);

    /// <summary>Makes the object. There is one try: what failed would fail again.</summary>
    public void InitLua()
    {
        if (beInitLua)
            return;

        beInitLua = true;
        _script.Make(LuaClassName);
    }

    public void ReLoadLua() => InitLua();

    /// <summary>Calls the object's function of the same name.</summary>
    public void Event(params object?[] param) => CallLua("Event", param);

    public void CallLua(string functionName, params object?[] param) => _script.Call(functionName, param);

    /// <summary>Tells the object whether it is wanted. Scripts call it by this name, so theirs is not the component's own switch.</summary>
    public new void Enabled(bool enabled) => CallLua("Enabled", enabled);

    protected override void Awake() => InitLua();

    protected override void Start() => CallLua("OnStart");

    protected override void OnEnable() => CallLua("OnEnable");

    protected override void OnDisable() => CallLua("OnDisable");

    protected override void OnDestroy() => _script.Release();
}
