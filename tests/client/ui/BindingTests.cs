/*
 * Covers the binding of values to listeners: a root keeps the last value under each key and passes
 * pushes to its leaves, and the forest root broadcasts notices to the trees of open panels. Leaves
 * subscribe when they start, so the loop has to step before they hear anything. Most expectations
 * are exact lists of what each leaf heard, so a missing or repeated call fails as well.
 */
namespace Client.Tests;

public class BindingTests
{
    private readonly Loop _loop = new();
    private readonly Node _panel = new("panel");
    private readonly NTreeRoot _root;

    public BindingTests() => _root = _panel.Add<NTreeRoot>();

    /// <summary>
    /// The early leaf starts with 2, the last of two pushes, and hears 3 twice, as equal values are
    /// not held back. The hidden one starts later, with 3. Once started, a leaf hears pushes even
    /// when switched off.
    /// </summary>
    [Fact]
    public void A_leaf_hears_the_current_value_when_it_starts_and_each_one_after()
    {
        _root.Push("count", 1);
        _root.Push("count", 2);
        var early = Add("count");
        var hidden = Add("count", active: false);
        _loop.Step(0.03);
        _root.Push("count", 3);
        _root.Push("count", 3);
        hidden.Node.SetActive(true);
        _loop.Step(0.03);
        early.Node.SetActive(false);
        _root.Push("count");

        Assert.Equal([2, 3, 3, ""], early.Heard);
        Assert.Equal([3, ""], hidden.Heard);
        // A push without a value stores an empty text, which reads as 0 when a number is asked
        // for.
        Assert.Equal((0, false), (_root.Value<int>("count"), _root.HaveEventKey("other")));
    }

    [Fact]
    public void A_push_within_a_push_is_heard_by_all_first_and_again_by_those_that_come_later()
    {
        var (first, second, third) = (Add("key"), Add("key"), Add("key"));
        _loop.Step(0.03);
        second.Also = (_, data) =>
        {
            // The push below calls this handler again with "two"; without the guard it would push
            // without end.
            if (data is not "one")
                return;

            third.EventKey = "";
            // Dropping and taking up the key subscribes the first leaf anew, so it hears the
            // current "one" a second time. It is not called yet again when the outer push goes on.
            first.EventKey = "";
            first.EventKey = "key";
            _root.Push("key", "two");
        };
        _root.Push("key", "one");

        Assert.Equal(["one", "one", "two"], first.Heard);
        Assert.Equal(["one", "two"], second.Heard);
        // Taken off while "one" was on its way, which by then had become "two".
        Assert.Equal(["two"], third.Heard);
    }

    [Fact]
    public void Each_leaf_belongs_to_the_nearest_root_and_is_forgotten_when_it_is_destroyed()
    {
        var cell = new Node("cell", _panel);
        var inner = cell.Add<NTreeRoot>();
        var (outside, inside) = (Add("key"), Add("key", cell));
        _loop.Step(0.03);
        var borrowed = new List<object?>();
        // This listener is a plain callback, but it is registered in the name of the outside leaf
        // and so goes when that leaf is destroyed. Both therefore miss the 3.
        _root.AddListener(outside, "key", (_, data) => borrowed.Add(data));
        _root.Push("key", 1);
        inner.Push("key", 2);
        outside.Node.Destroy();
        _root.Push("key", 3);

        Assert.Equal([1], outside.Heard);
        Assert.Equal([1], borrowed);
        Assert.Equal([2], inside.Heard);
    }

    [Fact]
    public void Notices_reach_open_panels_only_and_relays_turn_them_into_pushes()
    {
        var scene = new Node("interface");
        scene.Add<NForestRoot>();
        var (first, second, always) = (Panel("first"), Panel("second"), Panel("always", staysOpen: true));
        _loop.Step(0.03);
        NForestRoot.Broadcast("news", "early");
        // The first panel is opened twice, and yet a single close must be enough to stop its
        // notices.
        foreach (var panel in (NViewBase[])[second, first, first, always])
            panel.OpenPanel(null);
        NForestRoot.Broadcast("news", "all");
        first.ClosePanel();
        always.ClosePanel();
        NForestRoot.Broadcast("news");
        first.OpenPanel(null);

        // The first panel missed the empty notice while closed, and opening it again does not make
        // up for that. The third still heard it, because its tree stays in the forest after
        // closing.
        Assert.Equal("all", first.TreeRoot!.Value("news"));
        Assert.Equal("", second.TreeRoot!.Value("news"));
        Assert.Equal("", always.TreeRoot!.Value("news"));

        NViewBase Panel(string name, bool staysOpen = false)
        {
            var node = new Node(name, scene);
            node.Add<Panel>();
            var (tree, root) = (node.Add(new NForestTree { m_closeExit = staysOpen }), node.Add<NTreeRoot>());
            node.Add(new NEventForestToTree2 { forestTree = tree, m_eventKeys = ["news"] });
            return node.Add(new NViewBase { treeRoot = root, forestTree = tree });
        }
    }

    private Leaf Add(string key, Node? parent = null, bool active = true)
    {
        var node = new Node(key, parent ?? _panel);
        // Set before the leaf is added, so that a hidden one has no chance to start early.
        node.SetActive(active);
        return node.Add(new Leaf { treeEventKey = key });
    }
}
