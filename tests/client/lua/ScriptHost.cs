/*
 * Starts a script manager over files held in memory. The constructor lays out the files, puts the
 * manager on a kept node and runs the stage until preloading ends; only then can a test start the
 * scripts, call them or ask for values. Dispose destroys the node and lets the stage run on.
 */
using System.Text;

namespace Client.Tests;

/// <summary>The real host on a stage, with the scripts of a test in place of the game's.</summary>
internal sealed class ScriptHost : IDisposable
{
    private readonly Node _node;

    public ScriptHost(params (string Name, string Text)[] scripts)
    {
        NLoadResource.Source = new FileTexts();
        var files = scripts.ToDictionary(s => $"Lua/{s.Name.Replace('.', '/')}.bytes", s => s.Text);
        // The keys are joined before this entry is added, so the list doesn't name itself.
        // "Game.Main" stands in it as "Lua/Game/Main.bytes".
        files["Lua/LuaFiles.bytes"] = string.Join('\n', files.Keys);
        Stage = new([.. files.Select(f => (Path.ChangeExtension(f.Key, null), f.Value))]);
        Log.Write = (level, text) => Logged.Add(text);
        _node = new Node("scripts");
        _node.Keep();
        Scripts = _node.Add<LuaScriptMgr>();
        var loading = Scripts.Preload();
        while (!loading.IsCompleted)
            Stage.Run(0.05);
        // Throws what made the loading fail, without wrapping it.
        loading.GetAwaiter().GetResult();
    }

    /// <summary>Runs the game's own scripts.</summary>
    public static ScriptHost WithGame()
    {
        string folder = Path.Combine(GameData.Folder, "Lua");
        var host = new ScriptHost([.. Directory.GetFiles(folder, "*.lua", SearchOption.AllDirectories)
            .Select(file => (Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace(Path.DirectorySeparatorChar, '.'), File.ReadAllText(file)))]);
        host.Scripts.StartLuaVM();
        host.Scripts.StartMain();
        return host;
    }

    public Stage Stage { get; }
    public LuaScriptMgr Scripts { get; }
    public List<string> Logged { get; } = [];

    /// <summary>What an expression of the scripts gives, as text.</summary>
    public string? Ask(string expression) => Scripts.DoString<string>($"return tostring({expression})");

    /// <summary>Gives scripts a global value.</summary>
    public void Set(string name, object value)
    {
        // An object can't be written into script text, so it goes in as the argument of a small
        // global function that assigns it to the name.
        Scripts.DoString($"function take(value) {name} = value end");
        Scripts.CallLuaFunction("take", value);
    }

    public void Dispose()
    {
        _node.Destroy();
        Stage.Run(0.05);
    }
}
