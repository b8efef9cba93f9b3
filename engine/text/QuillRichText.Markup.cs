/*
 * Reads the square-bracket codes in a text and turns colours to and from hexadecimal digits.
 * ParseSymbol does the main work: it matches the code at an index, changes the style or the colour
 * list, and moves the index behind the code, or leaves it when there is none. The short form and
 * StripSymbols use it only to get past codes. Colours nest, as the list is a stack, while styles
 * are plain switches, so one [/b] ends bold however often it was begun.
 */
using System.Globalization;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Six hexadecimal digits at an offset.</summary>
    public static Color ParseColor(string text, int offset) =>
        new(Pair(text, offset), Pair(text, offset + 2), Pair(text, offset + 4));

    public static string EncodeColor(Color c) => $"{c.R:X2}{c.G:X2}{c.B:X2}";

    /// <summary>The text as it reads, without its codes.</summary>
    public static string? StripSymbols(string? text)
    {
        if (text is null || !text.Contains('['))
            return text;

        var left = new System.Text.StringBuilder(text.Length);
        for (int i = 0; i < text.Length;)
        {
            // ParseSymbol moves i only when it succeeds; otherwise the bracket is copied as plain
            // text.
            if (text[i] != '[' || !ParseSymbol(text, ref i))
                left.Append(text[i++]);
        }

        return left.ToString();
    }

    /// <summary>Moves past the code that starts at the index; false when there is none.</summary>
    public static bool ParseSymbol(string text, ref int index)
    {
        var scratch = default(TextStyle);
        return ParseSymbol(text, ref index, null, false, ref scratch);
    }

    /// <summary>As the short form, and applies what the code says.</summary>
    public static bool ParseSymbol(string text, ref int index, List<Color>? colors, bool premultiply, ref TextStyle style)
    {
        var rest = text.AsSpan(index);
        // Each arm gives the length of its code, and only the matching arm runs, so a code changes
        // no other part of the style. [url=x] gives 7; without a closing bracket IndexOf gives -1
        // and the length is 0.
        int length = rest switch
        {
            ['[', '-', ']', ..] => PopColor(colors),
            ['[', 'b', ']', ..] => Set(out style.Bold, true, 3),
            ['[', 'i', ']', ..] => Set(out style.Italic, true, 3),
            ['[', 'u', ']', ..] => Set(out style.Underline, true, 3),
            ['[', 's', ']', ..] => Set(out style.Strike, true, 3),
            ['[', '/', 'b', ']', ..] => Set(out style.Bold, false, 4),
            ['[', '/', 'i', ']', ..] => Set(out style.Italic, false, 4),
            ['[', '/', 'u', ']', ..] => Set(out style.Underline, false, 4),
            ['[', '/', 's', ']', ..] => Set(out style.Strike, false, 4),
            ['[', 's', 'u', 'b', ']', ..] => Set(out style.Script, Script.Sub, 5),
            ['[', 's', 'u', 'p', ']', ..] => Set(out style.Script, Script.Super, 5),
            ['[', '/', 's', 'u', 'b' or 'p', ']', ..] => Set(out style.Script, Script.None, 6),
            ['[', '/', 'u', 'r', 'l', ']', ..] => 6,
            ['[', 'u', 'r', 'l', '=', _, ..] => rest.IndexOf(']') + 1,
            _ => 0,
        };
        if (length == 0)
            length = PushColor(rest, colors, premultiply);

        index += length;
        return length > 0;
    }

    private static int Set<T>(out T flag, T value, int length)
    {
        flag = value;
        return length;
    }

    private static int PopColor(List<Color>? colors)
    {
        // The first colour stays, so a surplus [-] changes nothing but still counts as a code.
        if (colors is { Count: > 1 })
            colors.RemoveAt(colors.Count - 1);
        return 3;
    }

    private static int PushColor(ReadOnlySpan<char> rest, List<Color>? colors, bool premultiply)
    {
        if (rest is not ['[', _, _, _, _, _, _, ']', ..] || !Color.TryParse(rest[1..7], out var color))
            return 0;

        if (colors is { Count: > 0 })
        {
            // The digits hold no alpha, so the new colour takes that of the one before.
            byte alpha = colors[^1].A;
            color = color with { A = alpha };
            if (premultiply && alpha != 255)
                color *= new Color(alpha, alpha, alpha, alpha);
            colors.Add(color);
        }

        return 8;
    }

    /// <summary>
    /// The first digit is the high half: 2F gives 2 * 16 + 15 = 47, and G0 gives 240.
    /// </summary>
    private static byte Pair(string text, int offset) => (byte)(Digit(text[offset]) << 4 | Digit(text[offset + 1]));

    /// <summary>What is no hexadecimal digit counts as the highest.</summary>
    private static int Digit(char digit) =>
        int.TryParse([digit], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int value) ? value : 15;
}
