/*
 * Checks how figures of heroes are brought to stands, exchanged and taken away, in a plain row and
 * in a fight for show. The constructor loads the game's data, stages a small template for each of
 * four heroes and makes four stands under a panel with a tree root. Tests add an event component,
 * let a frame pass, push bags of values to its key through the root and read from Taken which
 * stands are filled.
 */
namespace Client.Tests;

public class ShowcaseTests
{
    private const int Corin = 110001;
    private const int Tamsin = 110002;

    private readonly Stage _stage;
    private readonly Node _panel;
    private readonly NTreeRoot _root;
    private readonly Node[] _stands;

    public ShowcaseTests()
    {
        GameData.Load();
        // The data must be loaded before this line, which looks up the heroes 110001 to 110004.
        // Their model addresses become keys of a dictionary, so no two may be equal.
        _stage = new([.. Enumerable.Range(Corin, 4).Select(id => (NGlobal.HeroInfoList[id]!.ModelPrefab, "model NModel"))]);
        _panel = new("panel", _stage.Interface);
        _root = _panel.Add<NTreeRoot>();
        _stands = Nodes(4);
    }

    /// <summary>Which stands hold a figure.</summary>
    private string Taken => string.Concat(_stands.Select(s => s.Children.Count));

    [Fact]
    public void Figures_come_to_their_stands_and_go_back_to_where_they_were_borrowed()
    {
        _panel.Add(new NEventMarketSet3DActor { treeEventKey = "row", render3DPoint = _stands });
        _stage.Run(0.05);
        // An id may come as text or number; 0 and 5 leave their stands empty, which gives 1010.
        _root.Push("row", Bag(("_isShow", true), ("_isList", true), ("_actorIds", new List<object> { "110001", 0, Tamsin, 5 })));
        _stage.Run(0.4);
        Assert.Equal("1010", Taken);

        // Changed while it is still on its way.
        _root.Push("row", Bag(("_isShow", true), ("_index", 2), ("_actorId", Corin)));
        // The index counts from 1, so 2 is the second stand. Had the first request been carried
        // out too, that stand would hold two figures and Taken would read 1210.
        _root.Push("row", Bag(("_isShow", true), ("_index", 2), ("_actorId", Tamsin)));
        Assert.True(_stage.Container.IsWaitting());
        _stage.Run(0.4);
        Assert.Equal(("1110", false), (Taken, _stage.Container.IsWaitting()));
        _root.Push("row", Bag(("_isShow", false), ("_isList", true)));
        Assert.Equal("0000", Taken);
    }

    [Fact]
    public void A_fight_for_show_ends_with_cheers_and_a_word_to_the_panel()
    {
        var (fireballs, arrows, lights) = (Nodes(3), Nodes(3), Nodes(3));
        _panel.Add(new NEventMarketSetFight3DActor
        {
            treeEventKey = "fight", render3DPoint = _stands, m_startPanel = Nodes(1)[0], AchorTop = Nodes(1)[0],
            HeroFireball = fireballs, Herosheshou = arrows, Herolight = lights, effectgamefire = Nodes(1)[0],
            HeroHit = [.. Nodes(3).Select(n => n.Add<ParticleSystem>())], effectdrahit = _panel.Add<ParticleSystem>(),
        });
        var leaf = _panel.Add(new Leaf { treeEventKey = "_OpenExploreDragon" });
        _stage.Run(0.05);

        var ids = new[] { 0, Tamsin, 0, Corin };
        _root.Push("fight", Bag(("_isShow", true), ("_actorIds", ids)));
        _stage.Run(3.67 + 0.6);
        // Of the nine effects, which all begin active, one is left on at this moment of the fight.
        Assert.Equal(("0101", 1), (Taken, fireballs.Concat(arrows).Concat(lights).Count(n => n.ActiveSelf)));

        _root.Push("fight", Bag(("_isShow", true), ("_finish", true)));
        _stage.Run(2);
        Assert.Empty(leaf.Heard);
        _stage.Run(1.5);
        // The panel is told between 2 and 3.5 seconds after the finish, and gets the very array
        // that was pushed.
        Assert.Same(ids, Assert.Single(leaf.Heard));
        _root.Push("fight", Bag(("_isShow", false)));
        Assert.Equal("0000", Taken);
    }

    private static NIntent Bag(params (string Key, object Value)[] values)
    {
        var bag = new NIntent();
        foreach (var (key, value) in values)
            bag.Push(key, value);
        return bag;
    }

    private Node[] Nodes(int count) => [.. Enumerable.Range(0, count).Select(i => new Node($"{i}", _panel))];
}
