/*
 * Checks how a view hands its depth to the panels inside it, and when it shows its data again. The
 * first test moves a view twice and compares its child panels, the second opens, closes and
 * reopens one while a Leaf on the same root notes what arrives.
 */
namespace Client.Tests;

public class PanelTests
{
    private readonly Loop _loop = new();
    private readonly Node _node = new("panel");

    [Theory]
    [InlineData(0, 200, 3200)]
    [InlineData(10100, 10100, 10100)]
    public void Panels_within_a_panel_follow_it_to_its_depth(int settled, int depth, int expected)
    {
        _node.Add<Panel>();
        var child = new Node("list", _node).Add(new Panel { Depth = 5 });
        var panel = _node.Add(new NViewBase { defaultDepth = settled });
        // A depth of 200 becomes 3200 while 10100 stays as it is. The child's own 5 is added on
        // top, giving 3205 or 10105.
        panel.StartingRQueue(depth);
        Assert.Equal((expected, expected + 5), (panel.Depth, child.StartingRenderQueue));

        var late = new Node("late", _node).Add(new Panel { Depth = 2 });
        // A panel added later must be made known to the view. It gets its depth at once and
        // follows the next move.
        panel.AddPanelCache(late);
        Assert.Equal(expected + 2, late.Depth);
        panel.StartingRQueue(depth + 100);
        Assert.Equal((expected + 105, expected + 102), (child.Depth, late.StartingRenderQueue));
    }

    [Fact]
    public void A_panel_that_comes_back_shows_its_data_anew_only_if_it_has_shown_other_data()
    {
        _node.Add<Panel>();
        var panel = _node.Add(new NViewBase { treeRoot = _node.Add<NTreeRoot>() });
        var leaf = _node.Add(new Leaf { treeEventKey = NTreeRoot.IntentData });
        _loop.Step(0.03);

        var (first, second) = (new NIntent(), new NIntent());
        panel.OpenPanel(first);
        panel.ClosePanel();
        // This is the data shown last, so the leaf hears nothing. The later reopening comes after
        // second was shown, so first is heard again: four calls, three entries.
        panel.ReopenPanel(first);
        panel.OpenPanel(second);
        first.Push("PDoubleOpen", "");
        panel.ReopenPanel(first);

        Assert.Equal([first, second, first], leaf.Heard);
        Assert.Equal((true, true), (_node.ActiveSelf, panel.TreeRoot!.Value<bool>("3DControl")));
    }
}
