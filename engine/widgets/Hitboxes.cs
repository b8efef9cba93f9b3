/*
 * Finds the hitbox that a touch at a screen place belongs to. Hitboxes add and remove themselves
 * as they are enabled and disabled. The public search asks the cameras from last to first, and the
 * first one with a hit wins, whatever lies before the others; within one camera the highest draw
 * key decides.
 */
using System.Numerics;

namespace Engine;

/// <summary>All that can be touched now. What is drawn last is touched first.</summary>
internal sealed class Hitboxes
{
    private readonly List<Hitbox> _all = [];
    private readonly List<Widget> _inside = [];

    public void Add(Hitbox hitbox) => _all.Add(hitbox);

    public void Remove(Hitbox hitbox) => _all.Remove(hitbox);

    public Hitbox? Find(Vector2 place, out Camera? camera)
    {
        var cameras = Loop.Current.Part<Cameras>().All;
        for (int i = cameras.Count - 1; i >= 0; i--)
        {
            camera = cameras[i];
            if (camera.Target is null && Find(place, camera) is { } hit)
                return hit;
        }

        camera = null;
        return null;
    }

    private Hitbox? Find(Vector2 place, Camera camera)
    {
        var point = camera.ScreenToWorld(new(place, 0));
        Hitbox? best = null;
        var bestKey = default(DrawKey);
        foreach (var hitbox in _all)
        {
            if ((camera.Mask & 1 << hitbox.Node.Layer) == 0 || !hitbox.Contains(point))
                continue;

            var widget = hitbox.Get<Widget>();
            // What has faded out entirely takes no touch, with or without a widget of its own.
            if ((widget?.FinalAlpha ?? hitbox.AlphaAbove) <= 0)
                continue;

            var key = new DrawKey(hitbox.Panel?.StartingRenderQueue ?? 3000, hitbox.Panel?.Depth ?? 0, widget?.Depth ?? hitbox.Depth ?? LowestInside(hitbox), 0, 0);
            int order = best is null ? 1 : key.CompareTo(bestKey);
            // At equal keys the node that comes later wins, so the order in which hitboxes were
            // added doesn't matter.
            if (order > 0 || order == 0 && hitbox.Node.ComesAfter(best!.Node))
                (best, bestKey) = (hitbox, key);
        }

        return best;
    }

    /// <summary>Just low enough that a button within a cell wins over the cell.</summary>
    private int LowestInside(Hitbox hitbox)
    {
        _inside.Clear();
        hitbox.Node.CollectBelow(_inside);
        int lowest = int.MaxValue;
        foreach (var widget in _inside)
        {
            if (widget.Panel == hitbox.Panel)
                lowest = Math.Min(lowest, widget.Depth);
        }

        // Widgets of the same panel at depths 5 and 7 give 5; without one it is 0.
        return lowest == int.MaxValue ? 0 : lowest;
    }
}
