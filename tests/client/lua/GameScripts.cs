/*
 * Starts the scripts for tests with a home server: it sets the sources of files, runs the server's
 * line until the preload is done, then starts the machine and its main script.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>The game's own scripts, running as in the program.</summary>
internal sealed class GameScripts : IDisposable
{
    private readonly Node _node = new("scripts");

    public GameScripts(HomeServer home)
    {
        (Files.Source, NLoadResource.Source) = (new GameFiles(), new FileTexts());
        _node.Keep();
        var scripts = _node.Add<LuaScriptMgr>();
        var loading = scripts.Preload();
        home.Line.Until(() => loading.IsCompleted);
        scripts.StartLuaVM();
        scripts.StartMain();
    }

    public void Dispose() => _node.Destroy();
}
