/*
 * Measures the rectangle that the enabled widgets in a subtree fill, in the coordinates of another
 * node. Of starts an empty range, Add walks the nodes depth first, and Include widens the range by
 * one corner at a time. Both corners of the range go down by reference, so the whole walk shares
 * them.
 */
using System.Numerics;

namespace Engine;

/// <summary>What a hidden panel holds has its size all the same, so that its lists are in place when it shows.</summary>
internal static class WidgetBounds
{
    /// <summary>
    /// Gives the default Rect when content is switched off itself or holds no enabled widget.
    /// </summary>
    public static Rect Of(Node content, Node space)
    {
        // The range starts inside out, so the first corner replaces both ends; if none comes,
        // high.X stays below low.X.
        var low = new Vector2(float.MaxValue);
        var high = new Vector2(float.MinValue);
        Add(content, space, ref low, ref high);
        return high.X < low.X ? default : Rect.Between(low, high);
    }

    private static void Add(Node node, Node space, ref Vector2 low, ref Vector2 high)
    {
        // Looks at the node's own switch, not at its ancestors', so a hidden parent above content
        // changes nothing. A node that is off takes its whole subtree out.
        if (!node.ActiveSelf)
            return;

        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Widget { Enabled: true } widget)
                continue;

            var area = widget.Area;
            // All four corners are needed, since a rotation between the two nodes can make any of
            // them the outermost.
            Include(node, space, area.X, area.Y, ref low, ref high);
            Include(node, space, area.X, area.Top, ref low, ref high);
            Include(node, space, area.Right, area.Y, ref low, ref high);
            Include(node, space, area.Right, area.Top, ref low, ref high);
        }

        var children = node.Children;
        for (int i = 0; i < children.Count; i++)
            Add(children[i], space, ref low, ref high);
    }

    private static void Include(Node node, Node space, float x, float y, ref Vector2 low, ref Vector2 high)
    {
        // Points of space itself are local already, so they skip the way through world
        // coordinates.
        var place = node == space ? new Vector3(x, y, 0) : (Vector3)space.ToLocal(node.ToWorld(new(x, y, 0)));
        low = Vector2.Min(low, new(place.X, place.Y));
        high = Vector2.Max(high, new(place.X, place.Y));
    }
}
