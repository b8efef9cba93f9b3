using System.Numerics;

namespace Engine;

/// <summary>Where a finger can touch a node, or what hinders it.</summary>
internal readonly record struct Sight(Vector2? Place, string? Hindrance)
{
    /// <summary>Tried in this order: the middle may be cut off or lie below something.</summary>
    private static readonly Vector2[] Spots = [new(0.5f, 0.5f), new(0.5f, 0.2f), new(0.5f, 0.8f), new(0.2f, 0.5f), new(0.8f, 0.5f)];

    /// <summary>Looks for a node by its name, or at the end of a path "A/B" whose parts may lie some levels apart.</summary>
    public static Sight Of(string path)
    {
        string hindrance = "there is no such node";
        foreach (var node in Find(path))
        {
            if (!node.ActiveInHierarchy || Alpha(node) <= 0)
                hindrance = "it is hidden";
            else if (Touchable(node, out var hinders) is { } place)
                return new(place, null);
            else
                hindrance = hinders is null ? "it is off the screen" : $"{hinders.FullPath} covers it";
        }

        return new(null, hindrance);
    }

    public static bool IsShown(string path) => Find(path).Any(n => n.ActiveInHierarchy && Alpha(n) > 0);

    /// <summary>What a label says, or the first one below the node.</summary>
    public static string? Text(string path) => Find(path)
        .Select(n => n.GetBelow<Label>())
        .FirstOrDefault(l => l is { FinalAlpha: > 0 })?.Text;

    private static IEnumerable<Node> Find(string path)
    {
        IEnumerable<Node> found = Loop.Current.Scenes.Roots;
        foreach (var name in path.Split('/'))
            found = found.SelectMany(n => n.Descendants(name).Concat(n.Descendants(name + "(Clone)"))).Distinct();
        return found;
    }

    private static float Alpha(Node node) => node.GetAbove<IFades>()?.FinalAlpha ?? 1;

    private static Vector2? Touchable(Node node, out Node? hinders)
    {
        hinders = null;
        var camera = Loop.Current.Part<Cameras>().All.FindLast(c => c.Target is null && (c.Mask & 1 << node.Layer) != 0);
        if (camera is null)
            return null;

        var area = node.Get<Hitbox>() is { Running: true } hitbox ? hitbox.Area : Widget.Bounds(node);
        var screen = new Rect(0, 0, Screen.Width, Screen.Height);
        foreach (var spot in Spots)
        {
            var on = new Vector2(area.X, area.Y) + spot * area.Size;
            var seen = camera.WorldToScreen(node.ToWorld(new(on.X, on.Y, 0)));
            var place = new Vector2(seen.X, seen.Y);
            if (!screen.Contains(place))
                continue;

            var hit = Loop.Current.Part<Hitboxes>().Find(place, out _);
            if (IsFree(node, hit))
                return place;
            hinders = hit?.Node;
        }

        return null;
    }

    /// <summary>A finger meets the node itself, or for one that takes no touches something that isn't a layer above it.</summary>
    private static bool IsFree(Node node, Hitbox? hit)
    {
        if (node.Get<Hitbox>() is { Running: true })
            return hit?.Node == node && Pointer.TouchEnabled;

        return hit is null || hit.Node.IsBelow(node) || node.IsBelow(hit.Node)
            || (hit.Panel?.StartingRenderQueue ?? 0) <= (node.GetAbove<Panel>()?.StartingRenderQueue ?? 0);
    }
}
