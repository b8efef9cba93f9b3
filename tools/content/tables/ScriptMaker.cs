namespace Content;

/// <summary>Lists the game's scripts, so that the game can load all of them before the first one runs.</summary>
public static class ScriptMaker
{
    public static Job Job(Art art)
    {
        var content = Path.GetFullPath(art.Find(".."));
        var scripts = Directory.GetFiles(Path.Combine(content, "Lua"), "*.lua", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
        var addresses = scripts.Select(script => Path.ChangeExtension(Path.GetRelativePath(content, script), ".bytes").Replace('\\', '/'));
        return new Job("Lua", scripts, output => output.Write("Lua/LuaFiles.bytes", string.Join('\n', addresses)));
    }
}
