/*
 * Checks when components hear of their life's stages and how nodes keep their places, parents and
 * names. Witness components write each call they get into the shared log, and Taken empties it, so
 * a comparison sees just what happened since the last one. Some calls come at once with SetActive
 * or SetParent, others wait for the next Step of the loop, and the tests tell the two apart by
 * looking at the log before and after a step.
 */
using System.Numerics;

namespace Engine.Tests;

public class LifeCycleTests
{
    private readonly Loop _loop = new();
    private readonly List<string> _log = [];

    [Fact]
    public void A_component_awakes_when_its_node_is_first_active_and_starts_before_its_first_update()
    {
        // A detached tree stays silent even though its nodes have components. SetParent(null)
        // below puts it under the root, and that wakes it.
        var parent = Node.MakeDetached("parent");
        parent.Add(new Witness(_log, "parent"));
        var hidden = new Node("hidden", parent);
        hidden.SetActive(false);
        hidden.Add(new Witness(_log, "hidden"));
        Assert.Empty(_log);

        parent.SetParent(null);
        Assert.Equal(["parent awake", "parent on"], Taken());

        _loop.Step(0.01);
        Assert.Equal(["parent start", "parent update"], Taken());

        hidden.SetActive(true);
        _loop.Step(0.01);
        // The newcomer's start comes before the parent's update: starts are done before the
        // frame's updates begin.
        Assert.Equal(["hidden awake", "hidden on", "hidden start", "parent update", "hidden update"], Taken());

        parent.SetActive(false);
        parent.SetActive(true);
        // Awake and start are missing here because they come once in a component's life, while on
        // and off follow each switch, parent first.
        Assert.Equal(["parent off", "hidden off", "parent on", "hidden on"], Taken());
    }

    [Fact]
    public void A_destroyed_node_leaves_the_tree_at_once_and_tells_its_components_at_the_end_of_the_frame()
    {
        var parent = new Node("parent");
        var child = new Node("child", parent);
        var witness = child.Add(new Witness(_log, "child"));
        // Drops "child awake" and "child on", which came as soon as the witness was added.
        _log.Clear();

        child.Destroy();
        Assert.Empty(parent.Children);
        Assert.False(child.Alive());
        Assert.False(witness.Alive());
        Assert.Empty(_log);

        _loop.Step(0.01);
        Assert.Equal(["child off", "child gone"], _log);
    }

    [Fact]
    public void A_place_survives_the_way_through_its_parents_to_the_last_bit()
    {
        // At 300 or 412 neighbouring floats lie 1/32768 apart, twice this bit, so a single float
        // on the way would lose it. Doubles keep it.
        const double bit = 1 / 65536.0;
        var field = new Node("field") { LocalPosition = new(0, 0, 300 + bit) };
        var actor = new Node("actor", field) { Position = new(3 * bit, 0, 412 + 7 * bit) };

        Assert.Equal(new Double3(3 * bit, 0, 412 + 7 * bit), actor.Position);
        field.LocalPosition = default;
        // The actor's local place was (412 + 7 bits) - (300 + 1 bit) = 112 + 6 bits, and with the
        // field at zero that is its world place.
        Assert.Equal(new Double3(3 * bit, 0, 112 + 6 * bit), actor.Position);
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_when_asked_to()
    {
        var turned = new Node("turned") { LocalPosition = new(1, 2, 3), LocalEuler = new(0, 90, 0), LocalScale = new(2) };
        var node = new Node("node") { LocalPosition = new(5, 0, 0), LocalEuler = new(10, 20, 30) };

        node.SetParent(turned);
        Assert.Equal(0, (node.Position - new Double3(5, 0, 0)).Length, 1e-5);
        Assert.Equal(0, Vector3.Distance(new(10, 20, 30), node.Euler), 1e-3);

        // Now the local numbers stay and the place changes. Under the turned parent local Y became
        // (0 - 2) / 2 = -1, and that is now the world's Y.
        node.SetParent(null, keepWorld: false);
        Assert.NotEqual(new Double3(5, 0, 0), node.Position);
    }

    [Fact]
    public void Nodes_are_found_by_path_and_by_name()
    {
        var panel = new Node("panel");
        var button = new Node("button", new Node("row", panel));
        Assert.Same(button, Node.Find("panel/row/button"));
        Assert.Same(button, Node.Find("button"));
        Assert.Same(button, panel.Child("row/button"));
        Assert.Equal("panel.row.button", button.FullPath);

        button.SetActive(false);
        // Node.Find passes over inactive nodes, whereas Descendant, asked of a known node, still
        // finds them.
        Assert.Null(Node.Find("button"));
        Assert.Same(button, panel.Descendant("button"));
    }

    private string[] Taken()
    {
        var taken = _log.ToArray();
        _log.Clear();
        return taken;
    }

    private sealed class Witness(List<string> log, string name) : Component
    {
        protected override void Awake() => log.Add($"{name} awake");
        protected override void OnEnable() => log.Add($"{name} on");
        protected override void Start() => log.Add($"{name} start");
        protected override void Update() => log.Add($"{name} update");
        protected override void OnDisable() => log.Add($"{name} off");
        protected override void OnDestroy() => log.Add($"{name} gone");
    }
}
