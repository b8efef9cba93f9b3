using System.Globalization;
using System.Text;

namespace Server;

/// <summary>Which names will do, and which are the same to a reader.</summary>
internal static class PlayerName
{
    public const int Longest = 14;

    /// <summary>Nothing in it is invisible, breaks the line, turns the text around or can be a code for colours and the like.</summary>
    public static bool IsLawful(string name) => name.AsSpan().IndexOfAny('[', ']') < 0 && name.EnumerateRunes().All(static letter => Rune.GetUnicodeCategory(letter) is not (
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
        or UnicodeCategory.PrivateUse or UnicodeCategory.Surrogate or UnicodeCategory.OtherNotAssigned));

    public static string Fold(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();
}
