using Client.Tests.Net;

namespace Client.Tests.Lua;

/// <summary>For tests of what scripts do in the lobby, with the local server behind it.</summary>
public abstract class ScriptedLobby : IDisposable
{
    private readonly GameScripts _scripts;

    protected ScriptedLobby()
    {
        _scripts = new(Home);
        Home.LogIn();
        Lobby = Home.OpenLobby();
    }

    private protected HomeServer Home { get; } = new(startLevel: 40);
    private protected NContainerLobby Lobby { get; }

    public void Dispose()
    {
        _scripts.Dispose();
        Home.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Run(string script) => LuaScriptMgr.Instance!.DoString(script);
}
