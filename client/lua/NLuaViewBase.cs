namespace Client.Lua;

/// <summary>A panel whose behaviour is the script of its name.</summary>
public class NLuaViewBase : NViewBase
{
    private readonly ScriptObject _script;

    public NLuaViewBase() => _script = new(this, NConstValue.LuaPanelPath);

    /// <summary>Nodes that the script uses by their names.</summary>
    [Authored(Optional = true)] public Node[] GameObjects { get; set; } = [];

    [Authored(Optional = true)] public NLuaWidgetBase[] LuaScripts { get; set; } = [];

    public Dictionary<string, Node> GameObjectsMap => _script.Named(GameObjects);

    /// <summary>Under these names the scripts keep the objects of <see cref="LuaScripts"/>.</summary>
    public string[] LuaInstanceIDs => NamedNodes.Keys(LuaScripts);

    private string LuaClassName => Node.Name.Split("(Clone)")[0];

    public void InitLua()
    {
        if (LuaScriptMgr.Instance is null)
            Log.Error($"{LuaClassName} InitLuaAndAwake Catch exception there are no scripts");
        _script.Make(LuaClassName);
    }

    public void ReLoadLua() => InitLua();

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _script.Call("OpenPanel", data);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        _script.Call("ClosePanel");
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        _script.Call("RefreshPanel");
    }

    /// <summary>Scripts may have a function for panels that deal with the key themselves; it answers true for those.</summary>
    public override void KeyBack()
    {
        if (!LuaScriptMgr.TryCall("KeyBack", out bool done, LuaScriptMgr.KeyOf(this)) || !done)
            base.KeyBack();
    }

    /// <summary>What the panel's parts have pushed under a key.</summary>
    public object? Value(string eventKey) => TreeRoot?.Value(eventKey);

    public void RegisterEvent(string eventKey, ScriptFunction callback) => TreeRoot?.AddListener(this, eventKey, (_, data) => callback(data));

    protected override void Awake()
    {
        InitLua();
        base.Awake();
    }

    protected override void Start() => _script.Call("OnStart");

    protected override void OnEnable() => _script.Call("OnEnable");

    protected override void OnDisable() => _script.Call("OnDisable");

    protected override void OnDestroy() => _script.Release();
}
