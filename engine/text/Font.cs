using System.Globalization;

namespace Engine;

/// <summary>
/// A role that texts name ("title", "text", "digits") rather than a file, so that a language can bring its own letters.
/// What its file lacks comes from <see cref="Fonts.Fallbacks"/>. Characters are whole ones, which may take two places in a string.
/// </summary>
public sealed class Font(string file)
{
    /// <summary>An empty box stands for what no font has.</summary>
    private const char Unknown = '\u25A1';

    /// <summary>Characters that colour the one before them.</summary>
    private const int FirstSkin = 0x1F3FB;
    private const int LastSkin = 0x1F3FF;

    private readonly Dictionary<int, Letter> _letters = [];
    private string _file = file;

    /// <summary>The address of the font file.</summary>
    public string File
    {
        get => _file;
        set
        {
            if (_file == value)
                return;

            _file = value;
            _letters.Clear();
            Version++;
        }
    }

    /// <summary>Counts up when texts must be measured anew.</summary>
    public int Version { get; private set; }

    /// <summary>How far above the middle of the line capitals stand, for size 1. Single words look centred only with this taken off.</summary>
    public float CapitalLift
    {
        get
        {
            var (line, capital) = (Find(')').Ink, Find('H').Ink);
            return line.IsEmpty || capital.IsEmpty ? 0 : capital.Center.Y - line.Center.Y;
        }
    }

    /// <summary>The character's own extent and advance; false when there is nothing to see.</summary>
    public bool Measure(int character, int size, out CharacterInfo info)
    {
        var letter = Find(character);
        var ink = letter.Ink;
        info = new(new(ink.X * size, ink.Y * size, ink.Width * size, ink.Height * size), default, letter.Advance * size);
        return letter.Face != null;
    }

    /// <summary>As <see cref="Measure"/>, with the rectangle to draw and its place in the glyph texture.</summary>
    /// <param name="spread">How far the letter is pushed out on all sides, for what lies under it.</param>
    public bool Draw(int character, int size, FontStyle style, float spread, out CharacterInfo info)
    {
        info = default;
        if (Find(character) is not { Face: { } face } letter)
            return false;

        var key = new GlyphKey(face, letter.Glyph, size * GlyphAtlas.Density, style, (int)MathF.Round(spread * GlyphAtlas.Density * 4));
        info = GlyphAtlas.Current.Get(key) with { Advance = letter.Advance * size };
        return true;
    }

    private Letter Find(int character)
    {
        if (!_letters.TryGetValue(character, out var letter))
            _letters[character] = letter = Look(character);
        return letter;
    }

    private Letter Look(int character)
    {
        // Letters and smileys have one colour, so a skin tone has nothing to show.
        if (character is >= FirstSkin and <= LastSkin)
            return default;

        // The others are large; most languages never need them.
        foreach (var address in Fonts.Fallbacks.Prepend(_file))
        {
            if (Fonts.Face(address) is not { } face || face.Glyph(character) is not (> 0 and var glyph))
                continue;

            var (ink, advance) = face.Measure(glyph);
            return new(face, glyph, ink, advance);
        }

        return character != Unknown && IsVisible(character) ? Find(Unknown) : default;
    }

    /// <summary>Some characters only change or join their neighbours.</summary>
    private static bool IsVisible(int character) => CharUnicodeInfo.GetUnicodeCategory(character) is not (
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.Surrogate or UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
        or UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);

    private readonly record struct Letter(Typeface? Face, ushort Glyph, Rect Ink, float Advance);
}
