using System.Numerics;

namespace Engine;

/// <summary>
/// Measures, breaks and prints texts with inline codes. All labels share one set of settings: whoever calls writes
/// all of them first, then <see cref="Update"/>.
/// </summary>
public static partial class QuillRichText
{
    public static BitmapFont? bitmapFont;
    public static Font? dynamicFont;

    /// <summary>The size that the text is printed in, and the one that the label was given.</summary>
    public static int fontSize = 16;
    public static int oFontSize;
    public static float fontScale = 1;
    public static float pixelDensity = 1;
    public static FontStyle fontStyle;
    public static Alignment alignment = Alignment.Left;
    public static Color tint = Color.White;
    public static int rectWidth = 1000000;
    public static int rectHeight = 1000000;

    /// <summary>0 for no limit.</summary>
    public static int maxLines;
    public static bool gradient;
    public static Color gradientBottom = Color.White;
    public static Color gradientTop = Color.White;

    /// <summary>Codes such as [b] count; otherwise they are printed.</summary>
    public static bool encoding;
    public static float spacingX;
    public static float spacingY;
    public static bool premultiply;
    public static SymbolStyle symbolStyle;
    public static List<RichTextPrefabItem>? richTextPrefabs;
    public static List<RichTextEmotionItem>? richTextEmotions;
    public static SpriteAtlas? emotionAtlas;

    /// <summary>Symbols become as high as the text; otherwise they keep their size to it.</summary>
    public static bool fitFontSize;
    public static bool onlyEmotion;

    /// <summary>How far letters are pushed out on all sides, for the outline that lies under a text.</summary>
    public static float spread;

    public static int finalSize;
    public static float finalSpacingX;
    public static float finalLineHeight;
    public static float baseline;
    public static bool useSymbols;

    private static readonly GlyphInfo glyph = new();
    private static readonly List<Color> mColors = [];
    private static readonly List<float> mSizes = [];

    private static bool Symbols => useSymbols || onlyEmotion;

    /// <summary>Computes what follows from the settings.</summary>
    public static void Update(bool request = true)
    {
        finalSize = (int)MathF.Round(fontSize / pixelDensity);
        finalSpacingX = spacingX * fontScale;
        finalLineHeight = (fontSize + spacingY) * fontScale;
        useSymbols = encoding && symbolStyle != SymbolStyle.None
            && (bitmapFont is { Symbols.Count: > 0 } || richTextPrefabs is { Count: > 0 } || richTextEmotions is { Count: > 0 });
        if (dynamicFont is null || !request)
            return;

        baseline = 0;
        if (dynamicFont.Measure(')', finalSize, out var info) || dynamicFont.Measure('A', finalSize, out info))
            baseline = MathF.Round(info.Vertices.Top + (finalSize - info.Vertices.Top + info.Vertices.Y) * 0.5f);
    }

    /// <summary>The symbol whose characters start at an index.</summary>
    public static BMSymbol? GetSymbol(string text, int index, int textLength) =>
        (useSymbols ? bitmapFont?.MatchSymbol(text, index, textLength) : null)
        ?? (useSymbols ? MatchPrefabSymbol(text, index, textLength) : null)
        ?? MatchEmotionSymbol(text, index, textLength);

    public static BMSymbol? MatchPrefabSymbol(string text, int offset, int textLength)
    {
        for (int i = 0; i < richTextPrefabs?.Count; i++)
        {
            var item = richTextPrefabs[i];
            if (!Matches(item.sequence, text, offset, textLength))
                continue;

            var symbol = new BMSymbol();
            symbol.SetPrefabItem(item, fontSize, oFontSize, fitFontSize);
            return symbol;
        }

        return null;
    }

    public static BMSymbol? MatchEmotionSymbol(string text, int offset, int textLength)
    {
        for (int i = 0; i < richTextEmotions?.Count; i++)
        {
            var item = richTextEmotions[i];
            if (!Matches(item.sequence, text, offset, textLength))
                continue;

            var symbol = new BMSymbol();
            symbol.SetEmotionItem(emotionAtlas, item, fontSize, oFontSize, fitFontSize);
            return symbol;
        }

        return null;
    }

    private static bool Matches(string sequence, string text, int offset, int textLength) =>
        sequence.Length > 0 && sequence.Length <= textLength - offset
        && string.CompareOrdinal(text, offset, sequence, 0, sequence.Length) == 0;

    /// <summary>The character at an index. Of one that takes two places the second is nothing by itself, so whoever walks through a text needn't care.</summary>
    private static int WholeCharacter(string text, int index) =>
        index + 1 < text.Length && char.IsSurrogatePair(text[index], text[index + 1]) ? char.ConvertToUtf32(text[index], text[index + 1]) : text[index];

    /// <summary>The way from a character to the next one; 0 when the font lacks it.</summary>
    public static float GetGlyphWidth(int ch, char prev)
    {
        if (bitmapFont != null)
        {
            return bitmapFont.Glyphs.TryGetValue(ch, out var drawn)
                ? (drawn.advance + (prev != 0 ? drawn.GetKerning(prev) : 0)) * fontScale
                : 0;
        }

        return dynamicFont != null && dynamicFont.Measure(ch, finalSize, out var info)
            ? info.Advance * fontScale * pixelDensity
            : 0;
    }

    /// <summary>The way from a character to the next one, or from a symbol that starts there to what follows it.</summary>
    private static float GetAdvance(string text, int index, char prev, out BMSymbol? symbol)
    {
        symbol = Symbols ? GetSymbol(text, index, text.Length) : null;
        return symbol != null ? fontScale * symbol.advance : GetGlyphWidth(WholeCharacter(text, index), prev);
    }

    /// <summary>False for what isn't seen. Of a code, it moves to the last character.</summary>
    private static bool TakesRoom(string text, ref int index, ref char prev, out float width, out BMSymbol? symbol)
    {
        (width, symbol) = (0, null);
        if (text[index] < ' ')
        {
            prev = '\0';
            return false;
        }

        int afterCode = index;
        if (encoding && text[index] == '[' && ParseSymbol(text, ref afterCode))
        {
            index = afterCode - 1;
            return false;
        }

        width = GetAdvance(text, index, prev, out symbol);
        return symbol != null || width != 0;
    }

    /// <summary>The placed glyph, valid until the next call.</summary>
    public static GlyphInfo? GetGlyph(int ch, char prev)
    {
        float scale = fontScale;
        if (bitmapFont != null)
        {
            if (!bitmapFont.Glyphs.TryGetValue(ch, out var drawn))
                return null;

            int kerning = prev != 0 ? drawn.GetKerning(prev) : 0;
            glyph.v0 = new(drawn.offsetX + kerning, -drawn.offsetY - drawn.height);
            glyph.v1 = new(glyph.v0.X + drawn.width, -drawn.offsetY);
            glyph.u0 = new(drawn.x, drawn.y + drawn.height);
            glyph.u1 = new(drawn.x + drawn.width, drawn.y);
            glyph.advance = drawn.advance + kerning;
            glyph.channel = drawn.channel;
        }
        else if (dynamicFont != null && dynamicFont.Draw(ch, finalSize, fontStyle, spread, out var info))
        {
            scale *= pixelDensity;
            glyph.v0 = new(info.Vertices.X, info.Vertices.Top - baseline);
            glyph.v1 = new(info.Vertices.Right, info.Vertices.Y - baseline);
            glyph.u0 = new(info.Uv.X, info.Uv.Y);
            glyph.u1 = new(info.Uv.Right, info.Uv.Top);
            glyph.advance = info.Advance;
            glyph.channel = 0;
        }
        else
        {
            return null;
        }

        glyph.rotatedUVs = false;
        glyph.v0 *= scale;
        glyph.v1 *= scale;
        glyph.advance *= scale;
        return glyph;
    }
}
