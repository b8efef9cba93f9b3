/*
 * Checks how a view container keeps its 3D figures: which are shared, which belong to one panel,
 * and which give way when there are many. Creating a figure takes time, so the stage finishes each
 * creation before the figure is asked for.
 */
namespace Client.Tests;

public class ActorModelTests
{
    private readonly Stage _stage;

    public ActorModelTests()
    {
        GameData.Load();
        // Registers a bare model under the prefab name of each of the six heroes used here.
        _stage = new([.. Enumerable.Range(110001, 6).Select(id => (NGlobal.HeroInfoList[id]!.ModelPrefab, "model NModel"))]);
    }

    private NViewContainerBase Container => _stage.Container;

    [Fact]
    public void Panels_share_a_figure_unless_they_ask_for_their_own()
    {
        _stage.Finish(Container.Create3DActor(110001, false));
        var first = Container.Get3DActor(110001, false)!;
        Assert.Same(first, Container.Get3DActor(110001, false));
        Assert.Null(Container.Get3DActor(110001, true));

        _stage.Finish(Container.Create3DActor(110001, true));
        Assert.NotSame(first, Container.Get3DActor(110001, true));
        // The deleted figure is only switched off, and then serves the panel that asks for its
        // own.
        Container.Delete3DActor(first);
        Assert.Equal((false, first), (first.ActiveSelf, Container.Get3DActor(110001, true)));
        // No hero has this id; creation still ends, with no figure.
        _stage.Finish(Container.Create3DActor(1, false));
        Assert.Null(Container.Get3DActor(1, false));
    }

    [Fact]
    public void Many_figures_make_room_for_the_next_but_those_on_show_stay()
    {
        for (int id = 110001; id <= 110005; id++)
            _stage.Finish(Container.Create3DActor(id, false));
        // Fetching the figure puts it on show. That spares 110003 when the sixth arrives, while
        // the other four are removed.
        var shown = Container.Get3DActor(110003, false)!;
        _stage.Finish(Container.Create3DActor(110006, false));

        Assert.Equal([110003, 110006], Enumerable.Range(110001, 6).Where(id => Container.Have3DActor(id, false)));
        Assert.True(shown.Alive());
    }
}
