/*
 * Measures a text without making any corners. CalculatePrintedSize walks forwards and breaks lines
 * itself, while CalculateOffsetToFit lists one width for each character and then takes them off
 * the line's width from the end. Both read rectWidth and the font settings as they stand, so these
 * must be set first. mSizes must be empty before each call, as its count is taken for the text's
 * length.
 */
using System.Numerics;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>The room that a text takes; lines break where they meet the right edge.</summary>
    public static Vector2 CalculatePrintedSize(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return Vector2.Zero;
        if (encoding)
            text = StripSymbols(text)!;

        float x = 0, widest = 0, height = 0, extra = 0;
        char prev = '\0';
        for (int i = 0; i < text.Length; i++)
        {
            char ch = text[i];
            if (ch == '\n')
            {
                EndLine();
                continue;
            }

            if (ch < ' ')
                continue;

            float width = GetAdvance(text, i, prev, out var symbol);
            if (symbol is null && width == 0)
                continue;
            // The line must end before a symbol's height is counted, as EndLine sets extra back to
            // 0.
            if (MathF.Round(x + width) > rectWidth)
                EndLine();

            x += width + finalSpacingX;
            prev = ch;
            if (symbol != null)
            {
                extra = MathF.Max(extra, symbol.height - fontSize);
                i += symbol.length - 1;
                prev = '\0';
            }
        }

        // The last line wasn't closed, so it is added here: with lines of 20 and a symbol 6 taller
        // than the text on the first of two, the height is 20 + 6 + 20 = 46.
        return new(MathF.Max(widest, x), height + finalLineHeight + extra);

        void EndLine()
        {
            widest = MathF.Max(widest, x);
            height += extra + finalLineHeight;
            (x, extra, prev) = (0, 0, '\0');
        }
    }

    /// <summary>How many characters must go from the front so that the end fills one line.</summary>
    public static int CalculateOffsetToFit(string? text)
    {
        if (string.IsNullOrEmpty(text) || rectWidth < 1)
            return 0;

        char prev = '\0';
        for (int i = 0; i < text.Length; i++)
        {
            if (Symbols && GetSymbol(text, i, text.Length) is { } symbol)
            {
                mSizes.Add(finalSpacingX + fontScale * symbol.advance);
                // Zeros for the symbol's other characters keep the entries in step with the text's
                // indices.
                for (int rest = 1; rest < symbol.length; rest++)
                    mSizes.Add(0);
                i += symbol.length - 1;
                prev = '\0';
                continue;
            }

            float width = GetGlyphWidth(WholeCharacter(text, i), prev);
            mSizes.Add(width == 0 ? 0 : width + finalSpacingX);
            prev = text[i];
        }

        float remaining = rectWidth;
        int index = mSizes.Count;
        while (index > 0 && remaining > 0)
            remaining -= mSizes[--index];
        mSizes.Clear();
        // Below 0, the last width taken doesn't fit: with 25 units and three characters of 10, the
        // loop ends at -5 with index 0, and 1 is returned.
        return remaining < 0 ? index + 1 : index;
    }

    public static string GetEndOfLineThatFits(string text) => text[CalculateOffsetToFit(text)..];
}
