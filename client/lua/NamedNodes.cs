namespace Client.Lua;

/// <summary>The nodes that a component offers its script by their names.</summary>
internal static class NamedNodes
{
    public static Dictionary<string, Node> Map(Node[] nodes)
    {
        var map = new Dictionary<string, Node>();
        foreach (var node in nodes)
        {
            if (!map.TryAdd(node.Name, node))
                Log.Warning($"GameObjectMap has the same object : {node.Name}");
        }

        return map;
    }

    public static string[] Keys(NLuaWidgetBase[] scripts) => [.. scripts.Select(LuaScriptMgr.KeyOf)];
}
