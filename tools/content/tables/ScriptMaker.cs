using Client.Lua;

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
            RecipeException.ThrowAny(scripts.Zip(names, static (script, name) => Fault(File.ReadAllBytes(script), name)).OfType<string>());
            output.Write("Lua/LuaFiles.bytes", string.Join('\n', names.Select(static name => Path.ChangeExtension(name, ".bytes"))));
        });
    }

    /// <param name="shownAs">The script's name in the fault: "Lua/Game/Main.lua:3: unexpected symbol near '='".</param>
    private static string? Fault(byte[] script, string shownAs)
    {
        using var engine = new LuaVm();
        try
        {
            engine.Load(script, "@" + shownAs);
            return null;
        }
        catch (LuaException fault)
        {
            return fault.Message;
        }
    }
}
