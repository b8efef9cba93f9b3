/*
 * Checks the bridge between Lua and the game's objects: members, overloads, structures, lists,
 * callbacks, messages and errors, and what scripts can't reach. Each test sets globals on a
 * ScriptHost, runs a text in Lua and compares what Ask returns as text. Later tests turn to
 * lifetime, where two garbage collectors share objects: identity, callbacks and dead panels have
 * to hold while both collect. Destroyed nodes need a run of the stage before the scripts see them
 * as gone.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Client.Tests;

public sealed class ScriptBindingTests : IDisposable
{
    private readonly ScriptHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>Each line runs with "bag", an empty NIntent, "node", a node named Title at 3, 4, 0, and "room", where panels open.</summary>
    [Theory]
    // Members of objects and classes.
    [InlineData("node.Name", "Title")]
    [InlineData("(function() node.Name = 'Other' return node.Name end)()", "Other")]
    [InlineData("NIntent.Create():Count()", "0")]
    [InlineData("NToLuaInterface.StringFormat('{1} {0}', {3, 5}) .. NToLuaInterface.StringFormat('{2}', {3})", "5 3{2}")]
    // Who doesn't want to hear of the end leaves the callback out.
    [InlineData("pcall(NToLuaInterface.OpenLevel, 1, 2, nil)", "true")]
    [InlineData("(function() NGameConfig.GFHost = 4 return NGameConfig.GFHost end)()", "4")]
    [InlineData("NConstValue == nil and bag.Nothing == nil and bag:Count()", "0")]
    // Through an object scripts call what belongs to its class, too.
    [InlineData("bag:Create():Count() .. NIntent.Create():Count()", "00")]
    [InlineData("pcall(NIntent.Create, 1)", "false")]
    // One name, several methods: the first that takes these arguments.
    [InlineData("(function() bag:Push('a', 1) bag:Push('b', 'text') return bag:Value('a') .. bag:Value('b') end)()", "1text")]
    // An object is always the same value; structures are copies until they are written back.
    [InlineData("(function() bag:Push('n', node) return bag:Value('n') == node end)()", "true")]
    [InlineData("(function() local v = Vector3.New(1, 2, 3) + Vector3(1, 1, 1) v.X = 9 return v.X + v.Y + v.Z end)()", "16")]
    [InlineData("(function() local v = node.Position v.X = 9 return node.Position.X end)()", "3")]
    // The game has two kinds of them, and either will do.
    [InlineData("pcall(room.RegisterViewBaseByPerfabPath, room, node, Vector3.New(1, 2, 3), 0)", "true")]
    // Functions become callbacks of the kind that is wanted, with a table in front if there is one.
    [InlineData("(function() local sum = 0 NManagerChannel.PayDelegate(function(self, n) sum = self[1] + n end, {3})(4) return sum end)()", "7")]
    [InlineData("pcall(Callback())", "true")]
    // Lists count from 0.
    [InlineData("(function() local l = IntList.New() l:Add(5) l:Add(6) l[0] = 7 return l[0] * 10 + l[1] + l.Count end)()", "78")]
    [InlineData("pcall(function() local about = ObjectList.New() about:Add('place') about:Add(3) NManagerAnalytics.Instance:EventAppsFlyer('shared', about) end)", "true")]
    [InlineData("(function() local chat = NDataManagerChatPackage.New() chat:SetInviteTimes('a', 2) chat:SetInviteTimes('a', 5) return chat:GetInviteTimesById('a') end)()", "2")]
    // Any list will do where the game wants one, and what the game puts into it is there.
    [InlineData("(function() local item, values = NSysItemInfo.New(), ObjectList.New() item.Blood = 25 "
        + "item:PropertyAdd(StringList.New(), values) return values.Count .. ' ' .. values[0] end)()", "1 25")]
    [InlineData("(function() local cards, things = NDataCardPackage.New(), ObjectList.New() "
        + "things:Add(com.vop.common.proto.client.NetCommonItem.CreateBuilder():SetStuffItemId(7):Build()) "
        + "cards.RankStuffItems = things return cards.RankStuffItems[0].StuffItemId end)()", "7")]
    [InlineData("pcall(function() local texts = StringList.New() texts:Add('a') NSysItemInfo.New():PropertyAdd(texts, texts) end)", "false")]
    // Messages.
    [InlineData("(function() local m = com.vop.common.proto.client.NetPlayerInfo.ParseFrom(require 'pb'.encode('PlayerInfo', {level = 7, nickName = 'Ada'})) "
        + "return m.Level .. m.NickName .. tostring(m.HasExp) end)()", "7Adafalse")]
    [InlineData("com.vop.common.proto.client.NetPlayerInfo.CreateBuilder():SetLevel(3):Build().Level", "3")]
    [InlineData("(function() local m = com.vop.common.proto.client.NetPlayerInfo.CreateBuilder():SetLevel(3) return tostring(m:Build():Equals(m:Build())) .. "
        + "tostring(m:Build():Equals(m:SetExp(0):Build())) end)()", "truefalse")]
    [InlineData("(function() local b = com.vop.common.proto.client.PackagePushHeroBackUpItem.Builder.New() b.ActorId = 3 "
        + "local other = b:Clone():ClearActorId() return b:BuildPartial().ActorId .. tostring(other.HasActorId) .. other:MergeFrom(b:Build()).ActorId .. b:Clear().ActorId end)()", "3false30")]
    [InlineData("require 'pb'.decode('PlayerInfo', require 'pb'.encode('PlayerInfo', {userId = '9007199254740993'})).userId", "9007199254740993")]
    // The native modules.
    [InlineData("require 'cjson'.decode('{\"a\":[1,2]}').a[2]", "2")]
    [InlineData("require 'lpeg'.match(require 'lpeg'.R '09' ^ 1, '12x')", "3")]
    [InlineData("(function() local s = require 'struct' local a, b, c = s.unpack('>hsB', s.pack('>hsB', -2, 'hey', 200)) return a .. b .. c end)()", "-2hey200")]
    public void Scripts_use_the_games_objects(string expression, string result)
    {
        // Some results are sums that show several things at once. The vector is (2, 3, 4) until X
        // becomes 9, so 9 + 3 + 4 = 16. The list holds 7 and 6, so 7 * 10 + 6 + 2 = 78. In
        // "3false30" the builder keeps its 3 although its clone was cleared, the clone takes the 3
        // over from the message, and clearing the builder leaves 0.
        var node = new Node("Title") { Position = new(3, 4, 0) };
        _host.Set("node", node);
        // A new bag for each line, since several lines expect to find it empty or count what is in
        // it.
        _host.Set("bag", new NIntent());
        _host.Set("room", _host.Stage.Container);
        // The answer is compared as text, and only the first value counts: a failed pcall also
        // returns its message, yet the result is just "false". The userId 9007199254740993 has to
        // travel as a text, because it is 2^53 + 1 and a Lua number, being a double, can't hold
        // it.
        Assert.Equal(result, _host.Ask(expression));
    }

    /// <summary>The values of a text come one by one or as a list of any kind.</summary>
    [Theory]
    [InlineData("TextByKeyAndValue(2135, 5)")]
    [InlineData("TextByKeyAndValue(2135, {5})")]
    [InlineData("TextByKeyAndValue('2135', five)")]
    [InlineData("TextByKeyAndIntValue(2135, {5})")]
    [InlineData("TextByKeyAndStringValue('2135', {'5'})")]
    [InlineData("Instance:TextByInt('2135', five)")]
    [InlineData("TextByKeyAndValue(NManagerLanguage.TextByKeyAndValue(2135, {5}), {})")]
    public void Scripts_fill_in_texts(string call)
    {
        GameData.Load();
        // A list of the game's own, beside the Lua tables and plain numbers that the other lines
        // pass.
        _host.Scripts.DoString("five = IntList.New() five:Add(5)");
        // The program's own call is the measure for all the ways in which a script may pass the
        // value.
        string filled = NManagerLanguage.TextByKeyAndValue(2135, 5);
        // Shows that the text has a place for the value; otherwise all calls could agree without
        // filling in anything. In the last line a text that is already filled goes in as the key
        // and must come back unchanged.
        Assert.Contains("5", filled);
        Assert.Equal(filled, _host.Ask($"NManagerLanguage.{call}"));
    }

    [Theory]
    [InlineData("NIntent.New(1)", "text:1: invalid arguments to ctor method: NIntent.New")]
    [InlineData("bag:Push(1)", "text:1: invalid arguments to method: NIntent.Push")]
    [InlineData("com.vop.common.proto.client.NetLevelData.ParseFrom(1)", "text:1: invalid arguments to method: com.vop.common.proto.client.LevelData.ParseFrom")]
    [InlineData("gone.Name", "text:1: attempt to index Name on a nil value")]
    [InlineData("IntList.New():get_Item(3)", "text:1: Index was out of range. Must be non-negative and less than the size of the collection. (Parameter 'index')")]
    [InlineData("require 'Game.None'", "File 'Game/None' not loaded.")]
    [InlineData("require 'ffi'", "File 'ffi' not loaded.")]
    [InlineData("loadstring('\\27LJ\\2')()", "text:1: attempt to call a nil value")]
    public void What_a_script_does_wrong_is_an_error_at_its_line(string expression, string message)
    {
        // Handed to the script while it is alive and destroyed afterwards. After a run of the
        // stage the script must find nil in its place, not an object that fails in some other way.
        var gone = new Node("gone");
        _host.Set("gone", gone);
        _host.Set("bag", new NIntent());
        gone.Destroy();
        _host.Stage.Run(0.05);

        // The "=" tells Lua to use the name as it stands, so messages begin with "text:1:".
        var fault = Assert.Throws<LuaException>(() => _host.Scripts.DoString($"local value = {expression}", "=text"));
        Assert.Contains(message, fault.Message);
        // The same mistake must be one that a script can catch for itself, and the host has to go
        // on working after the first failure.
        Assert.Equal("false", _host.Ask($"pcall(function() return {expression} end)"));
    }

    [Fact]
    public void What_is_called_often_goes_on_as_before()
    {
        // Mixes calls, properties, statics and structures in one loop, so a wrong value from any
        // of them changes the sum. Each Push replaces the value under 'n', so the bag's count is
        // the same in both runs although they share the bag.
        const string work = """
            (function()
              local sum = 0
              for i = 1, 400 do
                bag:Push('n', i)
                node.Layer = i % 3
                NGameConfig.GFHost = i
                sum = sum + bag:Value('n') + bag:Count() + node.Layer + NGameConfig.GFHost + (node.ActiveSelf and 1 or 0) + Vector3.New(i, 0, 0).X
              end
              return sum .. node.Name
            end)()
            """;
        _host.Set("node", new Node("Title"));
        _host.Set("bag", new NIntent());
        string? first = _host.Ask(work);
        // Leaves time for work that many calls may set off in the background, so that the second
        // run meets its outcome.
        Thread.Sleep(300);
        Assert.Equal(first, _host.Ask(work));
    }

    [Fact]
    public void Scripts_cannot_leave_the_game()
    {
        _host.Set("bag", new NIntent());
        // A script may hold the type of an object, but the way from there to the assembly, and so
        // to everything in it, has to be closed.
        Assert.Equal("nil", _host.Ask("bag.GetClassType().Assembly"));
        // Shows nil for each function that would reach files, programs or native libraries. "os"
        // itself is there, or asking for os.execute would be an error.
        Assert.Equal("nil nil nil nil", _host.Ask("table.concat({tostring(io), tostring(os.execute), tostring(package.loadlib), tostring(loadfile)}, ' ')"));
        // Lua returns the __metatable field in place of the real table if there is one. A text
        // there keeps scripts from changing how objects behave.
        Assert.Equal("string", _host.Ask("type(getmetatable(bag))"));
        // What the game keeps to itself. A table or a battle's record would write itself over any file.
        _host.Set("video", new NVideo());
        Assert.Equal("nil nil nil", _host.Ask("table.concat({tostring(NManagerChannel.Instance.Login), tostring(NSysVipList.Save), tostring(video.SaveRecord2File)}, ' ')"));
        // Scripts can make a Callback from a function, but the static methods that it inherits as
        // a delegate aren't offered.
        Assert.Equal("nil", _host.Ask("Callback.CreateDelegate"));
    }

    /// <summary>Other components have a switch of that name.</summary>
    [Fact]
    public void A_widget_of_the_scripts_is_told_whether_it_is_wanted()
    {
        // Stands in for the global functions through which a widget reaches its script. The inner
        // brackets in tostring((...)) cut the arguments down to the first.
        _host.Scripts.DoString("""
            function LoadClass() end
            function InstanceObject() end
            function CallObject(key, name, ...) heard = name .. tostring((...)) end
            """);
        _host.Set("widget", new Node("widget").Add<NLuaWidgetBase>());
        // The call returns nothing, so "or" goes on to "heard", which by then has been written.
        Assert.Equal("Enabledfalse", _host.Ask("widget:Enabled(false) or heard"));
        // What goes to another script stays as it is.
        Assert.StartsWith("Eventtable", _host.Ask("widget:Event({5}) or heard"));
    }

    [Fact]
    public void The_game_can_drop_the_callback_that_a_script_gave_it()
    {
        var events = new NSystemEvents("test", ["hit"]);
        _host.Set("events", events);
        // The listener is called with 10 as self and the event's value after it, so one event adds
        // 10 + 5.
        _host.Scripts.DoString("sum = 0; function hear(self, value) sum = sum + self + value end events:AddListener(10, 'hit', hear)");
        events.TriggerEvents("hit", 5);
        // Removal must find the callback by its Lua function, even after a collection on the
        // game's side.
        GC.Collect();
        _host.Scripts.DoString("events:RemoveListener('hit', hear)");
        events.TriggerEvents("hit", 5);
        // 15 is one event's worth; if the listener were still there, the second would have made it
        // 30.
        Assert.Equal("15", _host.Ask("sum"));
    }

    [Fact]
    public void Objects_keep_their_identity_while_both_sides_collect()
    {
        // The array keeps all bags alive on the game's side, so whatever goes wrong below comes
        // from the bridge and not from a lost bag.
        var nodes = Enumerable.Range(0, 300).Select(i => new NIntent()).ToArray();
        for (int i = 0; i < nodes.Length; i++)
            nodes[i].Push("number", i);
        // Fails if a bag arrives with another's number, or as a value that isn't equal to the one
        // kept earlier. Lua keeps only every third bag, so the others may be collected and have to
        // be wrapped again the next time.
        _host.Scripts.DoString("""
            kept = {}
            function check(bag, number)
              if bag:Value('number') ~= number or (kept[number] and kept[number] ~= bag) then error('mixed up') end
              kept[number] = number % 3 == 0 and bag or nil
            end
            """);
        // A fixed seed gives the same order of calls in each run, so that a failure can be
        // repeated.
        var random = new Random(1);
        for (int i = 0; i < 50_000; i++)
        {
            int number = random.Next(nodes.Length);
            _host.Scripts.CallLuaFunction("check", nodes[number], number);
            if (i % 5000 == 0)
                _host.Scripts.LuaGC();
        }
    }

    /// <summary>Functions that wait for its clicks hold what the game gave them, which holds the panel again.</summary>
    [Fact]
    public void A_panel_that_is_gone_is_freed_by_both_sides()
    {
        // Ties a knot through both sides: the panel holds its click handler, the handler holds the
        // script's function, and that holds "back", which holds the panel again. Neither collector
        // sees the whole ring.
        _host.Scripts.DoString("""
            function listen(panel, nodes, back)
              NLuaToEngine.AddUiButtonClickEventHandler(panel, function() back() end)
              NLuaToEngine.AddUiButtonClickEventHandler(nodes.hidden, function() nodes.hidden:SetActive(false) end)
            end
            """);
        var panel = OpenAndClose();
        // What one side lets go can be freed on the other only afterwards, so the steps take turns
        // for several rounds. The run of the stage stands between the two, where the game can hand
        // on what its finalizers have given up.
        for (int i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            _host.Stage.Run(0.1);
            _host.Scripts.LuaGC();
        }

        Assert.False(panel.IsAlive);
    }

    /// <summary>
    /// Has to stay a method of its own. If it were inlined, its locals could live on in the frame
    /// of the test and keep the panel from being freed.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference OpenAndClose()
    {
        var panel = new Node("panel");
        var hidden = new Node("hidden", panel);
        hidden.SetActive(false);
        var widget = panel.Add<NLuaWidgetBase>();
        // The script finds this node under its name, as nodes.hidden, through the map that is
        // passed below.
        widget.GameObjects = [hidden];
        _host.Scripts.CallLuaFunction("listen", panel, widget.GameObjectsMap, (Callback)(() => panel.Destroy()));
        panel.Destroy();
        // Only a weak reference leaves the method, since a plain one would itself keep the panel
        // alive.
        return new(panel);
    }
}
