namespace Content;

/// <summary>Lists the game's scripts, so that the game can load all of them before the first one runs. All must be readable.</summary>
public static class ScriptMaker
{
    public static Job Job(Art art)
    {
        var content = Path.GetFullPath(art.Find(".."));
        var scripts = Directory.GetFiles(Path.Combine(content, "Lua"), "*.lua", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
        return new Job("Lua", scripts, output =>
        {
            var names = scripts.Select(script => Path.GetRelativePath(content, script).Replace('\\', '/')).ToArray();
            RecipeException.ThrowAny(scripts.Zip(names, static (script, name) => ScriptCheck.Fault(File.ReadAllBytes(script), name)).OfType<string>());
            output.Write("Lua/LuaFiles.bytes", string.Join('\n', names.Select(static name => Path.ChangeExtension(name, ".bytes"))));
        });
    }
}
