/*
 * Checks which renderers a DrawList collects for a camera, in what order, and with what clip. Each
 * test adds renderers through Add, and Order then collects a new list and joins the node names, so
 * one string shows both the choice and the order. Distances are positions along Z, measured from a
 * camera left at the origin.
 */
using System.Numerics;

namespace Engine.Tests;

public class DrawListTests
{
    private readonly Loop _loop = new();
    private readonly Camera _camera = new Node("camera").Add(new Camera());

    [Fact]
    public void Solid_things_come_first_and_from_the_front_see_through_ones_from_the_back()
    {
        Add("near glass", 2, 3000);
        Add("far wall", 9, 2000);
        Add("far glass", 9, 3000);
        Add("near wall", 2, 2000);
        Add("above all", 5, 3100);

        // Queue 2000 sorts by rising distance (2, 9) and 3000 by falling distance (9, 2). Queue
        // 3100 comes after both, whatever its distance.
        Assert.Equal("near wall, far wall, far glass, near glass, above all", Order());
    }

    [Fact]
    public void One_can_be_drawn_just_before_or_after_another()
    {
        var middle = Add("middle", 5, 3000);
        Add("glass before", 8, 3000);
        Add("glass after", 2, 3000);
        // Beside overrides the renderer's own queue and distance: 3900 would otherwise put this
        // one last and 100 the next one first. The sign tells whether it goes after or before.
        Add("over", 1, 3900).Beside = (middle, 1);
        Add("under", 1, 100).Beside = (middle, -1);

        Assert.Equal("glass before, under, middle, over, glass after", Order());
    }

    [Fact]
    public void Only_what_is_on_the_cameras_layers_active_and_inside_all_clips_is_drawn()
    {
        Add("seen", 1, 2000);
        Add("other layer", 2, 2000).Node.Layer = Layers.Of("Other");
        Add("hidden", 3, 2000).Node.SetActive(false);
        Add("disabled", 4, 2000).Enabled = false;
        _camera.Mask = Layers.Mask("Default");

        var half = new Node("half");
        half.Add(new Frame { Limit = new(0, 0, 0.5f, 1) });
        Add("clipped", 5, 2000).Node.SetParent(half);
        var outside = new Node("outside", half);
        // This area spans 0.6 to 0.8 across, while the parent's ends at 0.5. They share nothing,
        // so what hangs below is left out altogether.
        outside.Add(new Frame { Limit = new(0.6f, 0, 0.2f, 1) });
        Add("clipped away", 6, 2000).Node.SetParent(outside);

        Assert.Equal("seen, clipped", Order());
        Assert.Equal(new Rect(0, 0, 0.5f, 1), List().Items[1].Clip);
    }

    private static MeshRenderer Add(string name, float distance, int queue) =>
        new Node(name) { LocalPosition = new(0, 0, distance) }.Add(new MeshRenderer
        {
            Mesh = new() { Positions = new Vector3[3], Triangles = [0, 1, 2] },
            Material = new("Scenery/Lit") { RenderQueue = queue },
        });

    private string Order() => string.Join(", ", List().Items.Select(i => i.Drawable.Node.Name));

    private DrawList List()
    {
        var list = new DrawList();
        list.Collect(_camera);
        return list;
    }

    private sealed class Frame : Component, IClip
    {
        public Rect Limit { get; init; }

        public Rect? Area(Camera camera) => Limit;
    }
}
