/*
 * Lays nodes out as a table in two passes. The first measures them and finds the size of columns
 * and rows; the second sets positions, which needs those sizes complete. Layout decides which cell
 * an index belongs to.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places nodes by the room that their widgets take.</summary>
internal static class TableLayout
{
    public static void Place(List<Node> items, Layout layout)
    {
        var bounds = new Rect[items.Count];
        var (widths, heights) = (new Dictionary<int, float>(), new Dictionary<int, float>());
        for (int i = 0; i < bounds.Length; i++)
        {
            var area = Widget.Bounds(items[i]);
            var scale = items[i].LocalScale;
            // Bounds are in the item's own space; its scale brings them to the parent's, where
            // positions count.
            bounds[i] = new(area.X * scale.X, area.Y * scale.Y, area.Width * scale.X, area.Height * scale.Y);
            var (x, y) = layout.CellOf(i);
            widths[x] = MathF.Max(widths.GetValueOrDefault(x), bounds[i].Width + 2 * layout.Padding.X);
            heights[y] = MathF.Max(heights.GetValueOrDefault(y), bounds[i].Height + 2 * layout.Padding.Y);
        }

        var pivot = layout.Pivot.Offset();
        // The upper left corner, with the pivot at the parent's origin: columns of 100 and 60 with
        // a pivot.X of 0.5 start at -80.
        var start = new Vector2(-widths.Values.Sum() * pivot.X, heights.Values.Sum() * (1 - pivot.Y));
        for (int i = 0; i < bounds.Length; i++)
        {
            var (x, y) = layout.CellOf(i);
            float left = start.X + Before(widths, x) + layout.Padding.X;
            float top = start.Y - Before(heights, y) - layout.Padding.Y;
            // Subtracting the bounds puts the visible edge into the cell, wherever the node's
            // origin lies within it.
            items[i].LocalPosition = new(left - bounds[i].X, top - bounds[i].Top, items[i].LocalPosition.Z);
        }
    }

    private static float Before(Dictionary<int, float> sizes, int index)
    {
        float sum = 0;
        for (int i = 0; i < index; i++)
            sum += sizes.GetValueOrDefault(i);
        return sum;
    }
}
