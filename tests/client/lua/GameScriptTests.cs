/*
 * Checks the game's Lua scripts against the program around them, partly by reading their text and
 * partly by running them in a ScriptHost. The searches take the scripts from Scripts, where
 * remarks and texts are blanked, ask the running host whether a name exists, and report through
 * AssertNone with the place that At works out. LoadAll must come before questions about globals,
 * since a script defines its own only when it is loaded. The other tests open panels or run small
 * scripts on the host's stage, where time passes only through Run.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

/// <summary>The game's own scripts.</summary>
public sealed class GameScriptTests : IDisposable
{
    /// <summary>
    /// Words that the search for unknown names must pass over. "self" is no keyword of Lua, but
    /// methods written with a colon have it without declaring it.
    /// </summary>
    private static readonly string[] Keywords =
    [
        "and", "break", "do", "else", "elseif", "end", "false", "for", "function", "if", "in", "local", "nil", "not", "or", "repeat", "return", "self", "then", "true",
        "until", "while",
    ];

    private readonly ScriptHost _host = ScriptHost.WithGame();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_game_weighs_strengths_as_the_server_does()
    {
        foreach (var weight in GameData.ServerRules().GetProperty("growth").GetProperty("power").EnumerateObject())
        {
            // The field's name is the weight's name with a capital first letter after the prefix.
            // A weight without such a field ends the test with an exception, so a new one on the
            // server can't go unnoticed.
            var known = typeof(NConstValue).GetField($"ToFightNumParam{char.ToUpperInvariant(weight.Name[0])}{weight.Name[1..]}");
            Assert.Equal(FP.FromFloat(weight.Value.GetSingle()), known!.GetValue(null));
        }
    }

    [Fact]
    public void Prices_are_those_of_the_newest_configuration()
    {
        // Makes sure that the old price differs from both new ones, or the change below would
        // prove nothing.
        Assert.True(NGlobal.MGame.StarUpGold(1) > 5);
        NGlobal.SysConfig = new("hero_star_gold:4,5\nhero_quality_gold:6,7,8");
        // No star costs nothing, and past the end of the list the last price goes on: 0, 4, 5, 5.
        // Qualities differ: 20 takes the second price, 7, and 40 has none and gives 0.
        Assert.Equal([0, 4, 5, 5], Enumerable.Range(0, 4).Select(NGlobal.MGame.StarUpGold));
        Assert.Equal("7 0", _host.Ask("QualityGold(20) .. ' ' .. QualityGold(40)"));
    }

    /// <summary>Much of what scripts ask of the game they ask on rare occasions.</summary>
    [Fact]
    public void What_scripts_ask_of_the_game_is_there() => AssertNone(
        from script in Scripts()
        from call in Regex.Matches(script.Text, @"\b(NToLuaInterface|NContainerLobby|NViewContainerBase|NGlobal\.MGame)(?:\.Instance)?[.:](\w+)\(")
        let name = $"{call.Groups[1].Value}.{call.Groups[2].Value}"
        where _host.Ask($"type({name})") != "function"
        select At(script, call) + name);

    /// <summary>A misspelt one is nothing, which nobody notices until the game gets there.</summary>
    [Fact]
    public void Every_name_in_a_script_stands_for_something()
    {
        // Without this, a global that another script defines would look like a misspelt name.
        LoadAll();
        // A name counts as the script's own if a local, a for or a function's head declares it
        // anywhere in that script. Names after a dot or colon are skipped, and so are those before
        // a single "=", which are being assigned or are keys of a table.
        AssertNone(
            from script in Scripts()
            let own = Regex.Matches(script.Text, @"\b(?:local|for) (?!function\b)[\w ,]+|\bfunction\b[^(\n]*\([^)]*\)")
                .SelectMany(static names => Regex.Matches(names.Value, @"\w+")).Select(static name => name.Value).Concat(Keywords).ToHashSet()
            from name in Regex.Matches(script.Text, @"(?<![\w.:])[A-Za-z_]\w*\b(?!\s*=[^=])")
            where !own.Contains(name.Value) && _host.Ask($"_G.{name.Value}") == "nil"
            select At(script, name) + name.Value);
    }

    [Fact]
    public void What_the_game_calls_in_scripts_is_there()
    {
        LoadAll();
        // Finds only calls that spell out the function's name as a text; one that passes a
        // variable isn't looked at.
        var calls =
            from file in Directory.EnumerateFiles(Path.Combine(GameData.Folder, "..", "client"), "*.cs", SearchOption.AllDirectories)
            from call in Regex.Matches(File.ReadAllText(file), @"\bCall(?:Script|LuaFunction)(?:<\w+>)?\(""(\w+)""")
            select call.Groups[1].Value;
        string[] missing = [.. calls.Distinct().Where(call => _host.Ask($"type({call})") != "function")];
        Assert.Empty(missing);
    }

    [Fact]
    public void What_scripts_listen_to_can_be_touched()
    {
        // Many panels have nothing to show yet.
        _host.Stage.Loop.Failed = static _ => { };
        // Each panel gets a moment to run its script before the next one opens on top of it.
        foreach (var panel in LobbyPanels.All.Where(static panel => !panel.AtStart))
        {
            _host.Stage.Container.RegisterViewBaseByPerfabPath(panel.Name, panel.Address);
            _host.Stage.Container.OverLayerView(panel.Name);
            _host.Stage.Run(0.1);
        }

        Assert.DoesNotContain(_host.Logged, static line => line.Contains("lacks 'hit'"));
    }

    [Fact]
    public void A_panel_is_an_object_of_its_script()
    {
        // Each moment appends its name to "heard", so the text shows the order of the calls as
        // well as their number.
        _host.Scripts.DoString("""
            local Panel = class 'UIPlain'
            heard = ''
            for _, moment in ipairs { 'Awake', 'OnStart', 'OnEnable', 'OnDisable', 'ClosePanel' } do
              Panel[moment] = function() heard = heard .. moment .. ' ' end
            end
            function Panel:OpenPanel(intent) heard = heard .. 'OpenPanel ' .. intent:Value('who') .. ' ' end
            """);
        // The node is named like a copy, yet its script's class is 'UIPlain': the ending "(Clone)"
        // doesn't count.
        var panel = new Node("UIPlain(Clone)", _host.Stage.Interface);
        panel.Add<Panel>();
        var view = panel.Add<NLuaViewBase>();
        _host.Stage.Run(0.05);
        var data = new NIntent();
        data.Push("who", "Ann");
        view.OpenPanel(data);
        // The panel is switched off first, so the script hears OnDisable before ClosePanel.
        view.ClosePanel();
        Assert.Equal("Awake OnEnable OnStart OpenPanel Ann OnDisable ClosePanel ", _host.Ask("heard"));

        // Living objects get new functions after a download.
        _host.Scripts.ReLoadResource();
        _host.Scripts.StartMain();
        // Changes the class and not the object, which existed before; the call below must still
        // reach the new function.
        _host.Scripts.DoString("class('UIPlain').RefreshPanel = function() heard = 'new' end");
        view.RefreshPanel();
        Assert.Equal("new", _host.Ask("heard"));

        // An answer that comes when the panel is gone changes nothing.
        _host.Scripts.DoString("late = select(2, next(Objects))");
        panel.Destroy();
        _host.Stage.Run(0.05);
        Assert.Equal("nil", _host.Ask("next(Objects)"));
        // "late" still holds the script's object, but its panel is gone. If the call got through,
        // "heard" would be 'new' again.
        _host.Scripts.DoString("heard = 'all' late:RefreshPanel()");
        Assert.Equal("all", _host.Ask("heard"));
    }

    [Fact]
    public void A_routine_waits_while_the_frames_go_on()
    {
        _host.Scripts.DoString("start(function() wait(0.2) done = true end)");
        _host.Stage.Run(0.1);
        Assert.Equal("nil", _host.Ask("done"));
        // Now 0.3 seconds have passed since the start, more than the 0.2 that the routine waits
        // for.
        _host.Stage.Run(0.2);
        Assert.Equal("true", _host.Ask("done"));
    }

    [Fact]
    public void What_a_panel_does_each_second_begins_anew_instead_of_piling_up()
    {
        _host.Set("node", new Node("panel", _host.Stage.Interface));
        // Five requests for the same panel must leave one clock. The second "runs = 0" drops
        // whatever was counted while they were made.
        _host.Scripts.DoString("""
            runs = 0
            local panel = { node = node }
            for _ = 1, 5 do each_second(panel, function() runs = runs + 1 end) end
            runs = 0
            """);
        _host.Stage.Run(3.5);
        // One clock strikes three times in 3.5 seconds; five of them would have made it 15.
        Assert.Equal("3", _host.Ask("runs"));
    }

    /// <summary>Names all of them, so that they can be mended at once.</summary>
    private static void AssertNone(IEnumerable<string> faults) => Assert.Equal("", string.Join('\n', faults));

    /// <summary>All scripts without their remarks and texts, in which the lines stay where they are.</summary>
    private static IEnumerable<(string Name, string Text)> Scripts() =>
        from file in Directory.EnumerateFiles(Path.Combine(GameData.Folder, "Lua"), "*.lua", SearchOption.AllDirectories)
        select (Path.GetRelativePath(GameData.Folder, file), Regex.Replace(File.ReadAllText(file), @"--.*|'(\\.|[^'\\\n])*'|""(\\.|[^""\\\n])*""|\[\[[^]]*\]\]",
            static text => new string('\n', text.Value.Count(static letter => letter == '\n'))));

    /// <summary>
    /// Counts the line breaks before the match, which is right only because Scripts keeps them all
    /// when it blanks out text.
    /// </summary>
    private static string At((string Name, string Text) script, Match found) => $"{script.Name}:{script.Text.AsSpan(0, found.Index).Count('\n') + 1} ";

    /// <summary>
    /// Turns each path below Lua into the dotted name that scripts are loaded by: Game/A/B.lua
    /// becomes Game.A.B.
    /// </summary>
    private void LoadAll()
    {
        string scripts = Path.Combine(GameData.Folder, "Lua");
        foreach (string file in Directory.EnumerateFiles(Path.Combine(scripts, "Game"), "*.lua", SearchOption.AllDirectories))
            _host.Scripts.LoadLuaClass(Path.ChangeExtension(Path.GetRelativePath(scripts, file), null).Replace(Path.DirectorySeparatorChar, '.'));
    }
}
