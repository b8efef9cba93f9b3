/*
 * Checks how assets, scenes and copies are loaded, shared, kept and released. The tests ask for
 * something, let the stage run for a moment so that pending loads come in, and then look at the
 * result. AssetManager and Files.Source are static, so a test has to put back what it changes, and
 * Dispose empties the manager after each one.
 */
using System.Numerics;

namespace Client.Tests.Assets;

public sealed class AssetManagerTests : IDisposable
{
    private const string Box = "Test/Box", Kept = "Test/Kept", Model = "Model/Box", Lid = "Test/Lid";

    private readonly Stage _stage = new((Box, "Box node"), (Kept, "Kept node"), (Model, "Model node"), (Lid, "Lid panel"), ("Scenes/Yard", "Yard node"));

    public void Dispose()
    {
        // Loads that a test has left pending come in first, so that the release finds them. What
        // is marked to be kept goes too, or the next test would start with it.
        _stage.Run(0.1);
        AssetManager.ReleaseAllAssets(includeAlwaysKeep: true);
    }

    [Fact]
    public void An_asset_is_loaded_once_and_given_back_unless_it_is_kept()
    {
        var first = AssetManager.LoadAsync(Box);
        Assert.Same(first, AssetManager.LoadAsync(Box));
        // Asking is what starts these loads. Both calls return false, so || reaches the second
        // one; a true from the first would leave the model unrequested.
        Assert.False(AssetManager.EnsureLoaded(Kept) || AssetManager.EnsureLoaded(Model));
        Assert.Equal(0, AssetManager.PercentComplete);
        _stage.Run(0.1);
        Assert.Equal(1, AssetManager.PercentComplete);
        Assert.True(AssetManager.EnsureLoaded(Box) && AssetManager.EnsureLoaded(Kept));

        AssetManager.AlwaysKeep(Kept);
        AssetManager.ReleaseAllAssets(includeAlwaysKeep: false);
        // The box is gone, and asking for it here starts its new load. The model stays without any
        // call to AlwaysKeep.
        Assert.Equal((false, true, true), (AssetManager.EnsureLoaded(Box), AssetManager.EnsureLoaded(Kept), AssetManager.EnsureLoaded(Model)));

        // The new load of the first one is on its way; it is given back as soon as it has come.
        AssetManager.ReleaseAsset(Box);
        _stage.Run(0.1);
        Assert.False(AssetManager.EnsureLoaded(Box));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_missing_or_cant_be_read_is_tried_again(bool there)
    {
        var files = Files.Source;
        // In one case opening the file throws, in the other there is no such file. Either way the
        // load ends with null and isn't remembered, so the next call gets a new one.
        Files.Source = there ? new TornFiles() : files;
        var failed = AssetManager.LoadAsync("Test/Gone");
        _stage.Run(0.1);
        Files.Source = files;
        Assert.Null(failed.Result);
        Assert.NotSame(failed, AssetManager.LoadAsync("Test/Gone"));
    }

    [Fact]
    public void Copies_live_as_long_as_their_kind_says()
    {
        var (instance, pool, single) = (new AssetInstance(Box), new AssetPool(Box), new AssetSingleton(Box));
        Assert.Throws<InvalidOperationException>(() => instance.Create());
        _stage.Run(0.1);

        var (a, b) = (pool.Create()!, pool.Create()!);
        Assert.Equal($"{Box}:{a.Id}", a.Name);
        pool.RelelseAllObjects();
        Assert.False(a.ActiveSelf);
        Assert.Equal([a, b], new[] { pool.Create(), pool.Create() });

        Assert.Same(single.Create(), single.Create());
        var copy = instance.Create()!;
        Assert.NotSame(copy, instance.Create());
        instance.Release(copy);
        Assert.False(copy.Alive());

        // The pool's name is read from the part before the colon, so the renamed copy seems to
        // belong to a pool that doesn't exist.
        a.Name = "other:1";
        Assert.Equal("'other' pool not existed.", Assert.Throws<InvalidOperationException>(() => pool.Release(a)).Message);
    }

    [Fact]
    public void Who_listens_hears_when_a_scene_begins_to_load_and_when_it_is_there()
    {
        var told = new List<string>();
        AssetManager.OnSceneLoadBeginDelegate begin = load => told.Add($"begin {load.Name}");
        AssetManager.OnSceneLoadEndDelegate end = load => told.Add($"end {load.Name}, now {Scenes.Active}, tracked {AssetManager.SceneOp == load}");
        AssetManager.OnSceneLoadBegin += begin;
        AssetManager.OnSceneLoadEnd += end;
        try
        {
            var load = AssetManager.LoadSceneAsync("Yard", activateOnLoad: false);
            _stage.Run(0.2);
            // The load is held back, so it stays the current one and only its beginning is told.
            Assert.Equal((load, "begin Yard"), (AssetManager.SceneOp, Assert.Single(told)));

            load.Hold = false;
            _stage.Run(0.1);
            // When the end is told, the scene is already active and the load still tracked;
            // SceneOp is cleared only afterwards.
            Assert.Equal(["begin Yard", "end Yard, now Yard, tracked True"], told);
            Assert.Null(AssetManager.SceneOp);
        }
        finally
        {
            AssetManager.OnSceneLoadBegin -= begin;
            AssetManager.OnSceneLoadEnd -= end;
        }
    }

    [Fact]
    public void A_copy_without_the_component_it_is_wanted_for_doesnt_stay()
    {
        Assert.Equal("Lid", _stage.Finish(NManagerAssets.CreatObject<Panel>(Lid)).Result?.Node.Name);
        Assert.Null(_stage.Finish(NManagerAssets.CreatObject<Panel>(Box)).Result);
        _stage.Run(0.1);
        Assert.Null(Node.Find("Box"));
    }

    [Fact]
    public void A_copy_comes_where_it_is_wanted()
    {
        Node? made = null;
        NManagerAssets.CreatObject(Lid + ".prefab", new(1, 2, 3), Quaternion.CreateFromYawPitchRoll(1, 0, 0), copy => made = copy);
        NManagerAssets.CreatObject<Panel>("Test/Gone", copy => Assert.Null(copy));
        Assert.Null(made);
        _stage.Run(0.1);
        Assert.Equal(new(1, 2, 3), made!.Position);

        // Its template is there by now, so the next one comes at once.
        NManagerAssets.CreatObject<Panel>(Lid, copy => made = copy?.Node);
        // The stage hasn't run in between: had the callback been late, the node would still be the
        // first copy at (1, 2, 3).
        Assert.Equal(default, made.Position);
    }

    private sealed class TornFiles : IFiles
    {
        public Stream Open(string address) => throw new IOException("The disk is gone.");
    }
}
