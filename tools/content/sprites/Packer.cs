namespace Content;

/// <summary>Lays sprites on pages, in rows from the tallest to the lowest.</summary>
public static class Packer
{
    public const int Side = 2048;

    /// <summary>Room around each sprite, filled with its own edge so that scaling finds no strange colours.</summary>
    public const int Edge = 4;

    /// <summary>Each group begins a page. Tells how high the pages are.</summary>
    public static int[] Pack(IEnumerable<IEnumerable<Sprite>> groups)
    {
        var heights = new List<int>();
        foreach (var group in groups)
        {
            int x = 0, y = 0, row = 0;
            heights.Add(0);
            foreach (var sprite in group.OrderByDescending(s => s.Picture.Height).ThenBy(s => s.Name, StringComparer.Ordinal))
            {
                var (width, height) = (sprite.Picture.Width + 2 * Edge, sprite.Picture.Height + 2 * Edge);
                if (x + width > Side)
                    (x, y, row) = (0, y + row, 0);

                if (y + height > Side)
                {
                    (x, y, row) = (0, 0, 0);
                    heights.Add(0);
                }

                (sprite.Page, sprite.X, sprite.Y) = (heights.Count - 1, x + Edge, y + Edge);
                x += width;
                row = Math.Max(row, height);
                heights[^1] = y + row;
            }
        }

        return [.. heights];
    }
}
