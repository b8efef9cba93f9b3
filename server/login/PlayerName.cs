using System.Globalization;
using System.Text;

namespace Server;

/// <summary>Which names will do, and which are the same to a reader.</summary>
internal static class PlayerName
{
    public const int Longest = 14;

    /// <summary>Nothing in it is invisible, breaks the line or turns the text around.</summary>
    public static bool IsLawful(string name) => name.EnumerateRunes().All(static letter => Rune.GetUnicodeCategory(letter) is not (
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
        or UnicodeCategory.PrivateUse or UnicodeCategory.Surrogate or UnicodeCategory.OtherNotAssigned));

    public static string Fold(string name) => name.Normalize(NormalizationForm.FormKC).ToUpperInvariant();
}
