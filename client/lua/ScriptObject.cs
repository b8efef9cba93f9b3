namespace Client.Lua;

/// <summary>The object of the scripts that stands behind a component. Without scripts it is deaf and has no answers.</summary>
/// <param name="folder">Where the scripts of such components lie.</param>
internal sealed class ScriptObject(Component owner, string folder)
{
    private Dictionary<string, Node>? _nodes;

    public void Make(string className) => LuaScriptMgr.Instance?.GiveObject(owner, folder, className);

    /// <summary>The nodes that the script uses, by their names. They stay as they were when they were first asked for.</summary>
    public Dictionary<string, Node> Named(Node[] nodes) => _nodes ??= NamedNodes.Map(nodes);

    public void Call(string function, params object?[] values) => LuaScriptMgr.Instance?.CallOjectLuaFunction(owner, function, values);

    public T? Ask<T>(string function, params object?[] values) =>
        LuaScriptMgr.Instance is { } scripts ? scripts.CallOjectLuaFunction<T>(owner, function, values) : default;

    public void Release() => LuaScriptMgr.Instance?.ReleaseObject(owner, _nodes);
}
