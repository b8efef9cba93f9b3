namespace Client.Tests;

/// <summary>Stands for the scripts: writes down what their objects are told, and answers with the function's name.</summary>
internal sealed class Scripts : LuaScriptMgr
{
    public List<object?> Heard { get; } = [];

    /// <summary>The functions of their objects that were called.</summary>
    public List<string> Called { get; } = [];

    /// <summary>Leaves the next test without scripts.</summary>
    public static void Forget() => Instance = null;

    public override void StartLuaVM() { }

    public override void StartMain() { }

    public override void CallLuaFunction(string funcName, params object?[] args) { }

    public override T? CallLuaFunction<T>(string funcName, params object?[] args) where T : default => funcName is T name ? name : default;

    public override void CallOjectLuaFunction(Component component, string funcName, params object?[] args)
    {
        Called.Add(funcName);
        Heard.AddRange(args);
    }

    protected override void Awake() => Instance = this;

    protected override void OnDestroy() => Instance = null;
}
