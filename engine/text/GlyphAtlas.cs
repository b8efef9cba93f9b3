using SkiaSharp;

namespace Engine;

/// <summary>
/// One texture with all glyphs that were ever shown, whatever the language; each is drawn when it is first needed.
/// When the texture is full it starts anew, larger if it can, and <see cref="Version"/> tells texts to ask again.
/// </summary>
internal sealed class GlyphAtlas
{
    /// <summary>Glyphs have so many pixels for each interface unit, as sprites do.</summary>
    public const int Density = 2;

    private const int Side = 2048;

    /// <summary>Few languages need more than this many rows.</summary>
    private const int FirstHeight = 1024;

    /// <summary>Clear pixels around each glyph, so that neighbours don't shine through when it is scaled.</summary>
    private const int Gap = 1;

    private readonly Dictionary<GlyphKey, CharacterInfo> _glyphs = [];
    private byte[] _pixels = [];
    private int _height;
    private int _x;
    private int _y;
    private int _rowHeight;

    public GlyphAtlas()
    {
        Material = new("Unlit/Letters");
        Grow(FirstHeight);
    }

    public static GlyphAtlas Current => Loop.Current.Part<GlyphAtlas>();

    public Texture Texture { get; private set; } = null!;
    public Material Material { get; }
    public int Version { get; private set; }

    /// <summary>Where the glyph lies and how it stands to the pen; the advance is left to the caller.</summary>
    public CharacterInfo Get(in GlyphKey key)
    {
        if (!_glyphs.TryGetValue(key, out var info))
            _glyphs[key] = info = Draw(key);
        return info;
    }

    private CharacterInfo Draw(in GlyphKey key)
    {
        using var path = key.Face.Outline(key.Glyph, key.Size, key.Style);
        if (path is null || path.IsEmpty)
            return default;

        float spread = key.Spread / 4f;
        var ink = path.TightBounds;
        ink.Inflate(spread, spread);
        var box = SKRectI.Ceiling(ink, outwards: true);
        if (!MakeRoom(box.Width + 2 * Gap, box.Height + 2 * Gap))
            return default;

        using var bitmap = new SKBitmap(new SKImageInfo(box.Width, box.Height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        {
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Style = spread > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
                StrokeWidth = 2 * spread,
                StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.Translate(-box.Left, -box.Top);
            canvas.DrawPath(path, paint);
        }

        var (left, top) = (_x + Gap, _y + Gap);
        Copy(bitmap, left, top);
        _x += box.Width + 2 * Gap;
        _rowHeight = Math.Max(_rowHeight, box.Height + 2 * Gap);
        return new(
            new((float)box.Left / Density, -(float)box.Bottom / Density, (float)box.Width / Density, (float)box.Height / Density),
            new((float)left / Side, (float)top / _height, (float)box.Width / Side, (float)box.Height / _height),
            0);
    }

    /// <summary>Moves on to a place that is large enough.</summary>
    private bool MakeRoom(int width, int height)
    {
        if (width > Side || height > Side)
            return false;

        if (_x + width > Side)
            (_x, _y, _rowHeight) = (0, _y + _rowHeight, 0);
        while (_y + height > _height)
        {
            if (_height < Side)
                Grow(2 * _height);
            else
                Clear();
        }

        return true;
    }

    private void Grow(int height)
    {
        Texture?.Unload();
        _height = height;
        _pixels = new byte[Side * height];
        Material.MainTexture = Texture = Texture.FromPixels("glyphs", Side, height, _pixels);
        Clear();
    }

    private void Clear()
    {
        Array.Clear(_pixels);
        _glyphs.Clear();
        (_x, _y, _rowHeight) = (0, 0, 0);
        Version++;
        Texture.Changed(0, _height);
    }

    private void Copy(SKBitmap from, int left, int top)
    {
        var source = from.GetPixelSpan();
        for (int y = 0; y < from.Height; y++)
            source.Slice(y * from.RowBytes, from.Width).CopyTo(_pixels.AsSpan((top + y) * Side + left));
        Texture.Changed(top, top + from.Height);
    }
}
