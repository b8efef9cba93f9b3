/*
 * Checks the components that show, hide, grey out or pass on something when a value comes in under
 * their key. Each test adds them to a panel with a tree root and lets a frame pass before it
 * pushes, so that they have started and listen. Then it reads which nodes are active or what a
 * leaf has heard. The game's data is loaded first, since some of the components ask NGlobal for
 * the player, the functions or the configuration.
 */
namespace Client.Tests;

public class SwitchTests
{
    private readonly Stage _stage;
    private readonly Node _panel;
    private readonly NTreeRoot _root;

    public SwitchTests()
    {
        GameData.Load();
        _stage = new();
        _panel = new("panel", _stage.Interface);
        _root = _panel.Add<NTreeRoot>();
    }

    [Fact]
    public void Containers_show_their_nodes_one_after_the_other()
    {
        var nodes = Enumerable.Range(0, 4).Select(i => new Node($"{i}", _panel)).ToArray();
        var picture = nodes[3].Add<Picture>();
        NEventContainerActivity[] containers =
        [
            _panel.Add(new NEventContainerActivity { m_timeInterval = 0.5f, m_eventObjects = [.. nodes[..3]] }),
            _panel.Add(new NEventContainerActivityAndAlpha { m_timeInterval = 1, m_eventObjects = [nodes[3]] }),
        ];
        _panel.Add(new NEventInit { treeEventKey = "hide", m_eventActivity = containers });
        _panel.Add(new NEventOrderActivity { treeEventKey = "show", m_eventActivity = [.. containers] });
        _stage.Run(0.05);
        // New nodes are active, so they have to be hidden before they can appear one by one.
        _root.Push("hide");
        _root.Push("show");

        // Select is lazy, so Join runs the four spans in turn and looks at 0.1, 0.6, 1.1 and 1.6
        // seconds. The first container shows a node every 0.5 seconds and is done at 1.5, when the
        // second begins.
        Assert.Equal("1 2 3 4", string.Join(' ', new[] { 0.1, 0.5, 0.5, 0.5 }.Select(Shown)));
        // The fade takes 1 second and began about 0.1 ago, so the picture is faint but no longer
        // at 0.
        Assert.InRange(picture.Alpha, 0.01f, 0.3f);
        _stage.Run(1);
        Assert.Equal(1, picture.Alpha);

        int Shown(double seconds)
        {
            _stage.Run(seconds);
            return nodes.Count(n => n.ActiveSelf);
        }
    }

    /// <summary>
    /// A value that is neither of the two words turns both groups off, not only the one that was
    /// on.
    /// </summary>
    [Theory]
    [InlineData("_switchOn", true, false)]
    [InlineData("_switchOff", false, true)]
    [InlineData(7, false, false)]
    [InlineData(null, false, false)]
    public void A_switch_shows_one_of_two_groups(object? value, bool first, bool second)
    {
        var (on, off) = (new Node("on", _panel), new Node("off", _panel));
        _panel.Add(new NEventSwitchActivity { treeEventKey = "switch", m_onObjects = [on], m_offObjects = [off] });
        _stage.Run(0.05);
        _root.Push("switch", value);
        Assert.Equal((first, second), (on.ActiveSelf, off.ActiveSelf));
    }

    /// <summary>
    /// The first node and the pair "yes no" take the value as true or false, and null and 0 are
    /// false. The last three take it as an index: 2 is true and also picks the third, while null
    /// and "True" pick none.
    /// </summary>
    [Theory]
    [InlineData(null, "no")]
    [InlineData(0, "no 0")]
    [InlineData("True", "true yes")]
    [InlineData(2, "true yes 2")]
    public void Nodes_follow_a_value(object? value, string shown)
    {
        var nodes = "true yes no 0 1 2".Split(' ').Select(name => new Node(name, _panel)).ToArray();
        _panel.Add(new NEventActivity { treeEventKey = "value", eventObject = nodes[0] });
        _panel.Add(new NEventActivity2 { treeEventKey = "value", m_eventObject = nodes[1..3] });
        _panel.Add(new NEventActivity4 { treeEventKey = "value", m_eventObject = nodes[3..] });
        _stage.Run(0.05);
        _root.Push("value", value);
        Assert.Equal(shown, string.Join(' ', nodes.Where(static node => node.ActiveSelf).Select(static node => node.Name)));
    }

    [Fact]
    public void Only_the_last_value_of_a_frame_is_handed_on_when_it_ends()
    {
        _panel.Add(new NEventWaitEndOfFrame { treeEventKey = "now", nextEventKey = "later" });
        var leaf = _panel.Add(new Leaf { treeEventKey = "later" });
        _stage.Run(0.05);
        _root.Push("now", 1);
        _root.Push("now", 2);
        // Nothing is passed on during the push itself; the frame that follows hands on 2 and drops
        // 1.
        Assert.Empty(leaf.Heard);
        _stage.Run(0.1);
        Assert.Equal([2], leaf.Heard);
    }

    [Fact]
    public void A_locked_function_is_grey_until_it_opens()
    {
        var game = NGlobal.MGame;
        var (point, label) = (new Node("point", _panel), _panel.Add<Label>());
        _panel.Add(new NEventBgControl { treeEventKey = "level", m_functionType = EFunctionType.Talent, m_bg = _panel.Add<Sprite>(), m_label = label, m_point = point });
        // The level is read from the game's own data, so the test holds when that is changed. One
        // level below it is locked, the level itself is open.
        int needed = NGlobal.FunctionList.FunctionLevelById((int)EFunctionType.Talent);
        game.ResetPlayerInfo(new PlayerInfo { UserId = 1, Level = needed - 1 });
        _stage.Run(0.05);
        // Nothing was pushed yet: the component looks at the level by itself when it starts.
        Assert.Equal((new Color(131, 131, 131), false), (label.Color, point.ActiveSelf));

        game.ResetPlayerInfo(new PlayerInfo { UserId = 1, Level = needed });
        // After a change of level it needs this push, and it answers at once, without a frame.
        _root.Push("level");
        Assert.Equal((Color.White, true), (label.Color, point.ActiveSelf));
    }

    /// <summary>
    /// Only configuration 1 closes something, and the type says what: the whole node, its sprite or
    /// its button. The node has no texture, so the type Texture leaves it whole.
    /// </summary>
    [Theory]
    [InlineData(1, NEventAppStore.EReviewType.Object, "")]
    [InlineData(1, NEventAppStore.EReviewType.Sprite, "node button")]
    [InlineData(1, NEventAppStore.EReviewType.Button, "node sprite")]
    [InlineData(1, NEventAppStore.EReviewType.Texture, "node sprite button")]
    [InlineData(2, NEventAppStore.EReviewType.Object, "node sprite button")]
    public void While_a_store_looks_at_the_game_ways_to_pay_are_closed(int config, NEventAppStore.EReviewType type, string left)
    {
        var node = new Node("buy", _panel);
        var (sprite, button) = (node.Add<Sprite>(), node.Add<Button>());
        node.Add(new NEventAppStore { m_reviewType = type });
        NGlobal.MGame.ClientConfig = config;
        _stage.Run(0.05);
        // The configuration hangs on NGlobal, so it is put back before the assertion, which may
        // throw. The component has made its choice in the frame above.
        NGlobal.MGame.ClientConfig = 0;
        Assert.Equal(left, !node.ActiveSelf ? "" : "node" + (sprite.Enabled ? " sprite" : "") + (button.IsEnabled ? " button" : ""));
    }
}
