/*
 * Checks the script manager from start to disposal, its calls by function name, calls that cross
 * between scripts and game, and the paths of script names. Most of it runs short scripts through a
 * ScriptHost and reads the outcome back as text or from the log.
 */
namespace Client.Tests;

public sealed class ScriptHostTests
{
    /// <summary>
    /// Fail must stay on the ninth line of this text, because a test expects that number in the
    /// error message. The count in runs grows with each run of the text.
    /// </summary>
    private const string Main = """
        runs = (runs or 0) + 1
        local other = require 'Game.Other'
        function Main() started = other.name end
        function Update(delta, unscaled) frames = (frames or 0) + 1 end
        function FixedUpdate(step) fixed = step end
        function Count(...) return select('#', ...) end
        function Text() return 'text' end
        function Nothing() end
        function Fail() error('broken') end
        """;

    [Fact]
    public void The_main_script_runs_and_gets_the_frames()
    {
        using var host = new ScriptHost(("Game.Main", Main), ("Game.Other", "return { name = 'other' }"));
        host.Stage.Run(0.1);
        // Time has passed on the stage, but Update isn't called before the scripts are started.
        Assert.Equal("nil", host.Ask("frames"));

        host.Scripts.StartLuaVM();
        host.Scripts.StartMain();
        host.Stage.Run(0.2);
        Assert.True(LuaScriptMgr.IsStarted);
        // In 0.2 seconds Update came four times, once per 0.05, while FixedUpdate got its own step
        // of 0.02.
        Assert.Equal("other 4 0.02", host.Ask("string.format('%s %d %.2f', started, frames, fixed)"));

        host.Scripts.StartMain();
        // A second StartMain runs the script's text again without clearing its globals, hence 1 +
        // 1.
        Assert.Equal("2", host.Ask("runs"));
        host.Dispose();
        Assert.Null(LuaScriptMgr.Instance);
    }

    [Fact]
    public void The_game_calls_functions_by_name()
    {
        using var host = new ScriptHost(("Game.Main", Main), ("Game.Other", "return {}"));
        var scripts = host.Scripts;
        scripts.StartMain();

        // The null at the end counts as an argument too. With ten arguments the call is refused,
        // logged and answered with the default value, 0.
        Assert.Equal(9, scripts.CallLuaFunction<int>("Count", 1, 2, 3, 4, 5, 6, 7, 8, null));
        Assert.Equal(0, scripts.CallLuaFunction<int>("Count", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10));
        Assert.Equal("The number of parameters should not exceed 9.If necessary, add the corresponding method.", host.Logged[^1]);
        Assert.False(scripts.CallLuaFunction<bool>("Missing"));
        Assert.Equal("[Missing] method not found!!!", host.Logged[^1]);
        Assert.Equal("text", scripts.CallLuaFunction<string>("Text"));
        Assert.Equal(0, scripts.CallLuaFunction<int>("Nothing"));

        var fault = Assert.Throws<LuaException>(() => scripts.CallLuaFunction("Fail"));
        Assert.Equal("Game.Main:9: broken", fault.Message);
        Assert.Contains("stack traceback", fault.Report);
    }

    /// <summary>A script on a routine of its own calls the game, which calls a script, and only then waits.</summary>
    [Fact]
    public void A_routine_of_the_scripts_can_call_through_the_game()
    {
        using var host = new ScriptHost();
        var bag = new NIntent();
        bag.Push("twice", (ScriptFunction)(arguments => host.Scripts.CallLuaFunction<int>("Double", arguments[0])));
        host.Set("bag", bag);
        host.Scripts.DoString("""
            function Double(value) return value * 2 end
            routine = coroutine.wrap(function() local first = bag:Value('twice')(4) coroutine.yield(first) return bag:Value('twice')(first) end)
            """);
        // The first call doubles 4 and yields 8, the second goes on from there and returns 16:
        // together 24.
        Assert.Equal("24", host.Ask("routine() + routine()"));
    }

    /// <summary>
    /// Dots become slashes only where there is no ".lua" at the end. Otherwise just the ending goes
    /// and other dots stay, as in "a.b.lua" to "a.b".
    /// </summary>
    [Theory]
    [InlineData("Game.Main", "Game/Main")]
    [InlineData("a.b.lua", "a.b")]
    [InlineData("x.lua", "x")]
    [InlineData("plain", "plain")]
    public void Names_of_scripts_become_paths(string name, string path)
    {
        string? asked = null;
        new CustomLuaLoader((string file, out byte[] script) =>
        {
            (asked, script) = (file, []);
            return true;
        }).ReadFile(name);
        Assert.Equal(path, asked);
    }
}
