/*
 * Checks what widgets hand to the canvas and draw list: slicing, drawing order, opacity, clipping
 * and bounds. The test class is itself the file source and serves a small sprite index with one
 * page, so sprites resolve without files on disk. Geometry is read from a recording canvas after a
 * loop step, while order and clip areas come from a DrawList collected directly from the main
 * camera.
 */
using System.Numerics;
using System.Text;

namespace Engine.Tests;

public class WidgetTests : IFiles
{
    /// <summary>
    /// Each full line gives a place on a page and the four borders, 10 of 40 pixels here. The short
    /// line makes "Frame" another name for "box".
    /// </summary>
    private const string Index = """
        // name page x y width height left top right bottom
        box 0 0 0 40 40 10 10 10 10
        box_night 0 0 0 40 40 10 10 10 10
        Frame box
        """;

    private readonly Loop _loop = new();
    private readonly Recorder _canvas = new();

    public WidgetTests()
    {
        Files.Source = this;
        Screen.Canvas = _canvas;
        new Node("camera").Add(new Camera { Orthographic = true, OrthoSize = 480, Near = -1 });
    }

    public Stream? Open(string address) => address switch
    {
        "Sprites/index" => new MemoryStream(Encoding.UTF8.GetBytes(Index)),
        "Sprites/page0" => new MemoryStream([0x89, 0x50, 0x4E, 0x47, .. new byte[12], 0, 0, 0, 40, 0, 0, 0, 40]),
        _ => null,
    };

    [Fact]
    public void A_sliced_sprite_keeps_its_corners_and_shrinks_them_when_it_is_too_small()
    {
        var sprite = Add("box", new Sprite { SpriteName = "Frame", Type = SpriteType.Sliced, Width = 100, Height = 60 });
        // A border of 10 pixels takes 5 units, so the inner columns lie 5 in from the edges at -50
        // and 50.
        Assert.Equal([-50, -45, 45, 50], Columns());

        // Of the middle only as much is taken as there is room for.
        sprite.Width = 14;
        Assert.Equal([-7, -2, 2, 7], Columns());
        // The borders end at 10 / 40 = 0.25. A middle of 14 - 10 = 4 units has room for 8 of its
        // 20 pixels, taken around the centre: 0.4 to 0.6.
        Assert.Equal([0, 0.25, 0.4, 0.6, 0.75, 1], _canvas.Corners.Select(c => Math.Round(c.Uv.X, 3)).Distinct().Order());

        sprite.Width = 5;
        // Two corners of 5 do not fit into 5, so each shrinks to 2.5 and the middle disappears.
        Assert.Equal([-2.5f, 0, 2.5f], Columns());

        float[] Columns()
        {
            _loop.Step(0.03);
            return [.. _canvas.Corners.Select(c => c.Position.X).Distinct().Order()];
        }
    }

    [Theory]
    [InlineData("night", "box_night")]
    [InlineData("ember", "box")]
    [InlineData("", "box")]
    public void A_sprite_suits_the_felt_that_it_lies_on(string felt, string art)
    {
        var ground = new Node("ground").Add(new Felt());
        var sprite = Add("card", new Sprite { SpriteName = "Frame" }, ground.Node);
        // The art is read before the colour is set, so the change must reach a sprite that has
        // already found its art. For "ember" the index has no box of its own, and the plain one
        // stays.
        Assert.Equal("box", sprite.Art?.Name);
        ground.Colour = felt;
        Assert.Equal(art, sprite.Art?.Name);
    }

    [Fact]
    public void Panels_lie_over_each_other_as_a_whole_and_their_widgets_by_depth()
    {
        var low = Panel("low", 3100);
        var high = Panel("high", 3200);
        // Added in another order than they are drawn, so the result cannot come from the order of
        // creation. The sprite without art must not turn up at all.
        Add("high 1", new Sprite { SpriteName = "box", Depth = 1 }, high.Node);
        Add("low 9", new Sprite { SpriteName = "box", Depth = 9 }, low.Node);
        Add("low 2", new Sprite { SpriteName = "box", Depth = 2 }, low.Node);
        Add("unknown", new Sprite { SpriteName = "no such sprite" }, low.Node);

        Assert.Equal("low 2, low 9, high 1", Drawn());
        low.StartingRenderQueue = 3300;
        Assert.Equal("high 1, low 2, low 9", Drawn());
        low.Alpha = 0;
        Assert.Equal("high 1", Drawn());
    }

    [Fact]
    public void Models_are_drawn_twice_as_finely_as_they_are_seen_but_not_anew_while_their_panel_swings_in()
    {
        var picture = Add("view", new Picture { Width = 400, Height = 200 });
        picture.Node.LocalScale = new(0.5f / 480);
        var camera = new Node("eye", new Node("stage")).Add(new ModelCamera { Width = 400, Height = 200, Picture = picture });
        // At a factor of 0.5 the picture is seen at 200 by 100, and twice that is 400 by 200. At
        // 0.46 it would be 368 by 184, but so small a change keeps the target. Doubling the screen
        // is enough to make a new one.
        Assert.Equal((400, 200), Size());

        picture.Node.LocalScale = new(0.46f / 480);
        Assert.Equal((400, 200), Size());

        Screen.Fit(1280, 1920);
        picture.Node.LocalScale = new(0.5f / 480);
        Assert.Equal((800, 400), Size());
        // The picture has to show the new target, not the one it had before the screen grew.
        Assert.Same(camera.Get<Camera>()!.Target, picture.Texture);

        (int Width, int Height) Size()
        {
            _loop.Step(0.03);
            var target = camera.Get<Camera>()!.Target!;
            return (target.Width, target.Height);
        }
    }

    [Fact]
    public void Alpha_counts_for_all_below_also_after_a_move_in_the_tree()
    {
        var panel = Panel("panel", 3000);
        panel.Alpha = 0.5f;
        var icon = Add("icon", new Sprite { Alpha = 0.5f }, panel.Node);
        var mark = Add("mark", new Sprite(), icon.Node);
        // 0.5 of the panel times 0.5 of the icon. Switching the icon off hides it but keeps its
        // share for what lies below; moving the mark out from under it leaves 0.5.
        Assert.Equal(0.25f, mark.FinalAlpha);

        icon.Enabled = false;
        Assert.Equal(0.25f, mark.FinalAlpha);
        mark.Node.SetParent(panel.Node);
        Assert.Equal(0.5f, mark.FinalAlpha);
    }

    [Fact]
    public void A_panel_cuts_off_what_lies_outside_its_region_and_those_above()
    {
        var outer = Panel("outer", 3000);
        outer.ClipRegion = new(0, 0, 640, 480);
        var inner = new Node("inner", outer.Node) { LocalPosition = new(0, 240, 0) }.Add(new Panel { ClipRegion = new(0, 0, 320, 240) });
        Add("widget", new Sprite { SpriteName = "box" }, inner.Node);

        var list = new DrawList();
        list.Collect(Camera.Main!);
        // The outer panel spans y -240 to 240, the inner one 120 to 360 and x -160 to 160. Common
        // to both is 320 by 120 units from (-160, 120), given as shares of the 640 by 960 screen:
        // 160 / 640 = 0.25 and 600 / 960 = 0.625.
        Assert.Equal(new Rect(0.25f, 0.625f, 0.5f, 0.125f), Assert.Single(list.Items).Clip);
        Assert.Equal((true, false, false), (inner.IsVisible(new(0, 200, 0)), inner.IsVisible(new(0, 250, 0)), inner.IsVisible(new(0, 100, 0))));
    }

    [Fact]
    public void Bounds_hold_all_active_widgets_in_the_nodes_own_space()
    {
        var root = new Node("root") { LocalPosition = new(500, 0, 0) };
        Add("a", new Sprite { Width = 20, Height = 10 }, root).Node.LocalPosition = new(30, 0, 0);
        Add("b", new Sprite { Width = 10, Height = 10, Pivot = Pivot.TopLeft }, root).Node.LocalScale = new(2);
        Add("hidden", new Sprite { Width = 900 }, root).Node.SetActive(false);
        // The first spans x 20 to 40 and y -5 to 5. The second hangs from its top left corner and
        // is doubled: x 0 to 20, y -20 to 0. The root's own offset of 500 does not count.
        Assert.Equal(new Rect(0, -20, 40, 25), Widget.Bounds(root));
    }

    private static Panel Panel(string name, int queue) => new Node(name).Add(new Panel { StartingRenderQueue = queue });

    private static T Add<T>(string name, T widget, Node? parent = null) where T : Widget => new Node(name, parent).Add(widget);

    /// <summary>
    /// Names in drawing order, so the last one lies on top.
    /// </summary>
    private string Drawn()
    {
        var list = new DrawList();
        list.Collect(Camera.Main!);
        return string.Join(", ", list.Items.Select(i => i.Drawable.Node.Name));
    }

    private sealed class Recorder : ICanvas
    {
        public Camera Camera { get; private set; } = null!;
        public List<Vertex> Corners { get; } = [];

        public void Begin(Camera camera)
        {
            // Each camera starts afresh, so Corners holds the quads of the latest pass and does
            // not pile up over the frames.
            Camera = camera;
            Corners.Clear();
        }

        public void Quads(Material material, ReadOnlySpan<Vertex> corners) => Corners.AddRange(corners);

        public void End() { }
        public void Clip(Rect? area) { }
        public void Mesh(MeshData mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones) { }
        public void Copy(Texture source, Texture? target, Material material) { }
    }
}
