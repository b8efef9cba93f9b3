using System.Text.RegularExpressions;

namespace Client.Config;

/// <summary>Writes texts as they are printed in Arabic: with its own digits, and letters that are joined.</summary>
public static partial class ArabicText
{
    public static string Shape(string text) => text.Any(static c => c is >= '\u0600' and <= '\u06FF' or >= '\uFE70' and <= '\uFEFC')
        ? ArabicLetters.Join(Digit().Replace(text, static d => ((char)(d.Value[0] - '0' + '\u0660')).ToString()))
        : text;

    /// <summary>Those within codes are left alone.</summary>
    [GeneratedRegex(@"(?<!\[[^\]\n]*)[0-9]")]
    private static partial Regex Digit();
}
