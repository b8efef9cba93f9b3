/*
 * Gathers what one camera sees by walking the node tree, sorts it by key and hands it to a canvas.
 * Collect must come before Draw, which uses the list as the last Collect left it. The clip travels
 * down the walk as a parameter, so a limit reaches a node's children but not its siblings.
 */
namespace Engine;

/// <summary>Everything that one camera draws, in order.</summary>
public sealed class DrawList
{
    private static readonly Comparison<Item> ByKey = (a, b) => a.Key.CompareTo(b.Key);

    private readonly List<Item> _items = [];
    private int _mask;

    public IReadOnlyList<Item> Items => _items;

    public void Collect(Camera camera)
    {
        _items.Clear();
        _mask = camera.Mask;
        if (camera.Stage is { } stage)
        {
            Visit(stage, camera, null);
        }
        else
        {
            Visit(Loop.Current.Scenes.Current, camera, null);
            Visit(Loop.Current.Scenes.Kept, camera, null);
        }

        _items.Sort(ByKey);
    }

    public void Draw(ICanvas canvas, Camera camera)
    {
        Rect? clip = null;
        canvas.Begin(camera);
        foreach (var item in _items)
        {
            if (item.Clip != clip)
                canvas.Clip(clip = item.Clip);
            Loop.Current.Guard(static i => i.Drawable.Draw(i.Canvas), (item.Drawable, Canvas: canvas));
        }

        if (clip != null)
            canvas.Clip(null);
        canvas.End();
    }

    private void Visit(Node node, Camera camera, Rect? clip)
    {
        // Leaves out the whole branch, not just this node.
        if (!node.ActiveInHierarchy || node.SeenOnlyBy != null && node.SeenOnlyBy != camera)
            return;

        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            // Limits are taken before anything is added, so they also hold for drawables that
            // stand earlier on the same node.
            if (components[i] is IClip { } limit && components[i].Running && limit.Area(camera) is { } area)
                clip = clip is { } outer ? outer.Intersect(area) : area;
        }

        // Children are still visited when this is false, since they may be on another layer. Layer
        // 3 tests bit 8 of the mask.
        bool seen = (_mask & 1 << node.Layer) != 0 && clip is not { IsEmpty: true };
        for (int i = 0; seen && i < components.Count; i++)
        {
            // List.Sort doesn't keep equals in order; the running number does, as it differs for
            // each item.
            if (components[i] is Drawable { Running: true, IsBlank: false } drawable)
                _items.Add(new(drawable.Key(camera) with { Order = _items.Count }, drawable, clip));
        }

        var children = node.Children;
        for (int i = 0; i < children.Count; i++)
            Visit(children[i], camera, clip);
    }

    public readonly record struct Item(DrawKey Key, Drawable Drawable, Rect? Clip);
}
