/*
 * Loads scenes written as text and checks when they take over from one another. Guest components
 * report into the static list Told, which the constructor clears because it outlives a single
 * test. Loading goes on only while the loop is stepped, so the tests step until Done or Progress
 * says enough.
 */
namespace Engine.Tests;

public class SceneTests
{
    private static readonly List<string> Told = [];

    private readonly Loop _loop = new();
    private readonly TextFiles _files = new();

    public SceneTests()
    {
        Told.Clear();
        // Makes the class name Guest in the scene texts known to the loader.
        Classes.Add(typeof(Guest).Assembly);
        _files["Scenes/SLogin.ui"] = "SLogin\n  door Guest";
        // A thousand walls are too many for one frame, so progress can be watched.
        _files["Scenes/SLobby.ui"] = "SLobby\n  door Guest\n  wall*1000 node";
    }

    [Fact]
    public void A_scene_is_made_bit_by_bit_waits_while_held_and_replaces_the_old_one()
    {
        var login = Scenes.Load("SLogin");
        while (!login.Done)
            _loop.Step(0.03);
        Assert.Equal("SLogin", Scenes.Active);
        var kept = new Node("music");
        kept.Keep();

        Scenes.Names = ["SLogin", "SLobby"];
        var lobby = Scenes.Load(1);
        // Progress may reach 1 while held, but the old scene stays active and Done stays false
        // until the hold is lifted and a step is run.
        lobby.Hold = true;
        var steps = new List<float>();
        while (lobby.Progress < 1)
        {
            _loop.Step(0.03);
            steps.Add(lobby.Progress);
        }

        Assert.True(steps.Count > 3 && steps.SequenceEqual(steps.Order()), string.Join(' ', steps));
        _loop.Step(0.03);
        Assert.Equal((false, "SLogin"), (lobby.Done, Scenes.Active));

        lobby.Hold = false;
        _loop.Step(0.03);
        Assert.Equal((true, "SLobby"), (lobby.Done, Scenes.Active));
        Assert.Equal(["SLogin awake", "SLogin gone", "SLobby awake"], Told);
        Assert.True(kept.Alive());
        Assert.NotNull(Node.Find("door"));
    }

    [Fact]
    public void A_scene_can_join_another_and_the_more_urgent_one_comes_first()
    {
        _files["Scenes/SYard.ui"] = "SYard\n  gate Guest\n  wall*1000 node";
        var lobby = Scenes.Load("SLobby");
        var yard = Scenes.Load("SYard", SceneMode.Additive, priority: 1);
        while (!yard.Done)
            _loop.Step(0.03);
        // The additive scene is done first thanks to its priority, yet does not become the active
        // one. The lobby, loaded without a mode, later removes it.
        Assert.Equal((false, ""), (lobby.Done, Scenes.Active));
        Assert.NotNull(Node.Find("gate"));

        while (!lobby.Done)
            _loop.Step(0.03);
        Assert.Equal(["SYard awake", "SYard gone", "SLobby awake"], Told);
    }

    public sealed class Guest : Component
    {
        private string _scene = "";

        /// <summary>
        /// The name is kept for OnDestroy, which then needs no parent.
        /// </summary>
        protected override void Awake() => Told.Add($"{_scene = Node.Parent!.Name} awake");
        protected override void OnDestroy() => Told.Add($"{_scene} gone");
    }
}
