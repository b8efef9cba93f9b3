using System.Numerics;

namespace Engine;

/// <summary>A font whose characters and symbols are drawn already.</summary>
public sealed class BitmapFont
{
    public required Material Material { get; init; }

    /// <summary>The font's part of its texture, and the texture's size in pixels.</summary>
    public Rect UvRect { get; init; } = Rect.One;
    public Vector2 TextureSize { get; init; }

    /// <summary>The size that the characters were drawn in.</summary>
    public int DefaultSize { get; init; } = 16;

    public Dictionary<int, BMGlyph> Glyphs { get; } = [];
    public List<BMSymbol> Symbols { get; } = [];
    public SpriteAtlas? Atlas { get; init; }

    public BMSymbol? MatchSymbol(string text, int offset, int textLength)
    {
        foreach (var symbol in Symbols)
        {
            if (symbol.length > 0 && symbol.length <= textLength - offset
                && string.CompareOrdinal(text, offset, symbol.sequence, 0, symbol.length) == 0 && symbol.Validate(Atlas))
            {
                return symbol;
            }
        }

        return null;
    }
}
