namespace Client.Lua;

/// <summary>A component whose behaviour is an object of the scripts.</summary>
public class NLuaWidgetBase : Component
{
    private Dictionary<string, Node>? m_gameObjectsMap;
    private bool beInitLua;

    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Nodes that the script uses by their names.</summary>
    [Authored(Optional = true)] public Node[] GameObjects { get; set; } = [];

    [Authored(Optional = true)] public NLuaWidgetBase[] LuaScripts { get; set; } = [];

    /// <summary>Stays as it was when it was first asked for.</summary>
    public Dictionary<string, Node> GameObjectsMap => m_gameObjectsMap ??= NamedNodes.Map(GameObjects);

    /// <summary>Under this name the scripts keep the object.</summary>
    public string InstanceID => LuaScriptMgr.KeyOf(this);

    public string[] LuaInstanceIDs => NamedNodes.Keys(LuaScripts);

    /// <summary>Makes the object. There is one try: what failed would fail again.</summary>
    public void InitLua()
    {
        if (beInitLua)
            return;

        beInitLua = true;
        LuaScriptMgr.Instance?.GiveObject(this, NConstValue.LuaWidgetPath, LuaClassName);
    }

    public void ReLoadLua() => InitLua();

    /// <summary>Calls the object's function of the same name.</summary>
    public void Event(params object?[] param) => CallLua("Event", param);

    public void CallLua(string functionName, params object?[] param) => LuaScriptMgr.Instance?.CallOjectLuaFunction(this, functionName, param);

    /// <summary>Tells the object whether it is wanted. Scripts call it by this name, so theirs is not the component's own switch.</summary>
    public new void Enabled(bool enabled) => CallLua("Enabled", enabled);

    protected override void Awake() => InitLua();

    protected override void Start() => CallLua("OnStart");

    protected override void OnEnable() => CallLua("OnEnable");

    protected override void OnDisable() => CallLua("OnDisable");

    protected override void OnDestroy() => LuaScriptMgr.Instance?.ReleaseObject(this, m_gameObjectsMap);
}
