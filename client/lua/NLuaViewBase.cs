namespace Client.Lua;

/// <summary>A panel whose behaviour is the script of its name.</summary>
public class NLuaViewBase : NViewBase
{
    private Dictionary<string, Node>? m_gameObjectsMap;

    /// <summary>Nodes that the script uses by their names.</summary>
    [Authored(Optional = true)] public Node[] GameObjects { get; set; } = [];

    [Authored(Optional = true)] public NLuaWidgetBase[] LuaScripts { get; set; } = [];

    /// <summary>Stays as it was when it was first asked for.</summary>
    public Dictionary<string, Node> GameObjectsMap => m_gameObjectsMap ??= NamedNodes.Map(GameObjects);

    /// <summary>Under these names the scripts keep the objects of <see cref="LuaScripts"/>.</summary>
    public string[] LuaInstanceIDs => NamedNodes.Keys(LuaScripts);

    private string LuaClassName => Node.Name.Split("(Clone)")[0];

    public void InitLua()
    {
        if (LuaScriptMgr.Instance is not { } host)
        {
            Log.Error($"{LuaClassName} InitLuaAndAwake Catch exception there are no scripts");
            return;
        }

        host.GiveObject(this, NConstValue.LuaPanelPath, LuaClassName);
    }

    public void ReLoadLua() => InitLua();

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Call("OpenPanel", data);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        Call("ClosePanel");
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Call("RefreshPanel");
    }

    /// <summary>Scripts that deal with the key answer true.</summary>
    public override void KeyBack()
    {
        if (LuaScriptMgr.Instance?.CallOjectLuaFunction<bool>(this, "KeyBack") != true)
            base.KeyBack();
    }

    /// <summary>What the panel's parts have pushed under a key.</summary>
    public object? Value(string eventKey) => TreeRoot?.Value(eventKey);

    public void RegisterEvent(string eventKey, ScriptFunction callback) => TreeRoot?.AddListener(eventKey, (_, data) => callback(data));

    protected override void Awake()
    {
        InitLua();
        base.Awake();
    }

    protected override void Start() => Call("OnStart");

    protected override void OnEnable() => Call("OnEnable");

    protected override void OnDisable()
    {
        base.OnDisable();
        Call("OnDisable");
    }

    protected override void OnDestroy() => LuaScriptMgr.Instance?.ReleaseObject(this, m_gameObjectsMap);

    private void Call(string function, params object?[] arguments) =>
        LuaScriptMgr.Instance?.CallOjectLuaFunction(this, function, arguments);
}
