namespace Content;

/// <summary>Lays sprites on square pages, in rows from the tallest to the lowest.</summary>
public static class Packer
{
    public const int Side = 2048;

    /// <summary>Room around each sprite, filled with its own edge so that scaling finds no strange colours.</summary>
    public const int Edge = 2;

    public static int Pack(IEnumerable<Sprite> sprites)
    {
        int page = 0, x = 0, y = 0, row = 0;
        foreach (var sprite in sprites.OrderByDescending(s => s.Picture.Height).ThenBy(s => s.Name, StringComparer.Ordinal))
        {
            var (width, height) = (sprite.Picture.Width + 2 * Edge, sprite.Picture.Height + 2 * Edge);
            if (x + width > Side)
                (x, y, row) = (0, y + row, 0);

            if (y + height > Side)
                (page, x, y, row) = (page + 1, 0, 0, 0);

            (sprite.Page, sprite.X, sprite.Y) = (page, x + Edge, y + Edge);
            x += width;
            row = Math.Max(row, height);
        }

        return page + 1;
    }
}
