namespace Client.Lua;

/// <summary>Finds the scripts that others ask for, by names such as "Game.Main".</summary>
public class CustomLuaLoader(CustomLuaLoader.GetScript getScript)
{
    public const string LuaAssetExt = ".lua";

    public delegate bool GetScript(string fileName, out byte[] buffer);

    /// <exception cref="FileNotFoundException"/>
    public virtual byte[] ReadFile(string fileName)
    {
        string path = fileName.EndsWith(LuaAssetExt, StringComparison.Ordinal)
            ? fileName.Replace(LuaAssetExt, "")
            : fileName.Replace('.', '/');
        return getScript(path, out var script) ? script : throw new FileNotFoundException($"File '{path}' not loaded.");
    }
}
