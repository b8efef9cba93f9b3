using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Server;

/// <summary>Which names will do, and which are the same to a reader.</summary>
internal static partial class PlayerName
{
    public const int Longest = 14;

    /// <summary>It can be read, and nothing in it is invisible, breaks the line, leaves it, turns the text around or can be a code for colours and the like.</summary>
    public static bool IsLawful(string name) => name.AsSpan().IndexOfAny('[', ']') < 0 && name.EnumerateRunes().All(IsVisible)
        && name.EnumerateRunes().Any(Rune.IsLetterOrDigit) && !Tower().IsMatch(name);

    public static string Fold(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();

    /// <summary>Some letters, accents and signs show nothing either.</summary>
    private static bool IsVisible(Rune letter) => Rune.GetUnicodeCategory(letter) is not (
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
        or UnicodeCategory.PrivateUse or UnicodeCategory.Surrogate or UnicodeCategory.OtherNotAssigned)
        && letter.Value is not (0x034F or 0x115F or 0x1160 or 0x17B4 or 0x17B5 or (>= 0x180B and <= 0x180F) or 0x2800 or 0x3164
            or (>= 0xFE00 and <= 0xFE0F) or 0xFFA0 or 0x1D159 or (>= 0xE0100 and <= 0xE01EF));

    /// <summary>No language puts three accents on one letter.</summary>
    [GeneratedRegex(@"[\p{Mn}\p{Me}]{3}")]
    private static partial Regex Tower();
}
