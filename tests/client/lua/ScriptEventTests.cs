/*
 * Checks how clicks, held fingers and pushed values travel from nodes to scripts, and how helpers
 * find, copy and wire nodes. The constructor makes a node on the stage's interface layer, under
 * which the tests build, and a recorder on a node of its own. Tests then cause an event and
 * compare what the recorder has heard or had called. Dispose destroys the recorder's node and runs
 * the stage a little further.
 */
namespace Client.Tests;

public sealed class ScriptEventTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly Scripts _scripts;
    private readonly Node _node;

    public ScriptEventTests()
    {
        _node = new Node("node", _stage.Interface) { Layer = _stage.Interface.Layer };
        _scripts = new Node("scripts").Add<Scripts>();
    }

    public void Dispose()
    {
        _scripts.Node.Destroy();
        _stage.Run(0.05);
    }

    [Fact]
    public void Clicks_tell_which_node_it_was()
    {
        Node[] nodes = [new("a", _node), new("b", _node), new("c", _node)];
        nodes[1].Add<Button>();
        _node.Add(new NLuaAutoMultiClickEvent { GameObjects = nodes });
        _node.Add(new NLuaAutoMultiClickEvent { GameObjects = nodes, m_useEventName = true });
        foreach (var node in nodes)
            node.Send("OnClick");
        // Both components listen to the same nodes, so a click is heard first as the index and
        // then, through m_useEventName, as the name: node b gives 1, "b".
        Assert.Equal([0, "a", 1, "b", 2, "c"], _scripts.Heard);
    }

    /// <summary>A finger stays so long, and the script hears of it so often.</summary>
    [Theory]
    [InlineData(0.15, 0)]
    [InlineData(0.6, 2)]
    public void A_held_button_repeats(double seconds, int calls)
    {
        _node.Add(new NLuaButtonLongPress { ClickCallback = _stage.Container, callbackFunctionName = "Grow" });
        _node.Add(new Hitbox { Size = new(100, 50) });
        _stage.Hold(seconds);
        _stage.Run(0.5);
        // The extra half second after the hold would show calls that went on once the finger was
        // gone.
        Assert.Equal(calls, _scripts.Called.Count(name => name == "Grow"));
    }

    [Fact]
    public void A_leaf_hears_what_was_pushed_before_it_came()
    {
        var tree = _node.Add<NTreeRoot>();
        tree.Push("_count", 5);
        new Node("leaf", _node).Add(new NLuaLeafWidgetBase { m_eventKey = "_count" });
        _stage.Run(0.05);
        // The 5 was pushed before the leaf existed; this 6 shows that it also goes on listening.
        tree.Push("_count", 6);
        Assert.Equal([5, 6], _scripts.Heard);
    }

    [Fact]
    public void Nodes_are_found_copied_and_measured()
    {
        var child = new Node("Title", new Node("Panel", _node)) { LocalPosition = new(3, 4, 0) };
        Assert.Same(child, NLuaToEngine.FindGameObject("Panel/Title", _node));
        Assert.Null(NLuaToEngine.FindGameObject("Title", null, mustExist: true));

        var copy = NLuaToEngine.CloneGameObject(child);
        Assert.Equal((child.Parent, child.LocalPosition), (copy.Parent, copy.LocalPosition));

        int clicks = 0;
        ScriptFunction count = arguments => clicks += arguments[0] == child ? 1 : 0;
        NLuaToEngine.AddUiButtonClickEventHandler(child, count);
        NLuaToEngine.AddUiButtonClickEventHandler(child, count);
        child.Send("OnClick");
        // Adding the same function twice doesn't replace the first, so one click counts 1 + 1.
        Assert.Equal(2, clicks);
    }
}
