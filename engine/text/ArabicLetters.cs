using System.Text;

namespace Engine;

/// <summary>Labels draw one character after the other, so Arabic letters first take the shape that their neighbours ask for.</summary>
public static class ArabicLetters
{
    private const char Lam = '\u0644';
    private const char Kashida = '\u0640';

    /// <summary>Alone and, right after it, at the end of a word: the letters that never reach the next one.</summary>
    private static readonly Dictionary<char, char> Short = new()
    {
        ['\u0622'] = '\uFE81', ['\u0623'] = '\uFE83', ['\u0624'] = '\uFE85', ['\u0625'] = '\uFE87', ['\u0627'] = '\uFE8D', ['\u0629'] = '\uFE93',
        ['\u062F'] = '\uFEA9', ['\u0630'] = '\uFEAB', ['\u0631'] = '\uFEAD', ['\u0632'] = '\uFEAF', ['\u0648'] = '\uFEED', ['\u0649'] = '\uFEEF',
    };

    /// <summary>Alone, at the end, at the start, in the middle.</summary>
    private static readonly Dictionary<char, char> Long = new()
    {
        ['\u0626'] = '\uFE89', ['\u0628'] = '\uFE8F', ['\u062A'] = '\uFE95', ['\u062B'] = '\uFE99', ['\u062C'] = '\uFE9D', ['\u062D'] = '\uFEA1',
        ['\u062E'] = '\uFEA5', ['\u0633'] = '\uFEB1', ['\u0634'] = '\uFEB5', ['\u0635'] = '\uFEB9', ['\u0636'] = '\uFEBD', ['\u0637'] = '\uFEC1',
        ['\u0638'] = '\uFEC5', ['\u0639'] = '\uFEC9', ['\u063A'] = '\uFECD', ['\u0641'] = '\uFED1', ['\u0642'] = '\uFED5', ['\u0643'] = '\uFED9',
        ['\u0644'] = '\uFEDD', ['\u0645'] = '\uFEE1', ['\u0646'] = '\uFEE5', ['\u0647'] = '\uFEE9', ['\u064A'] = '\uFEF1',
    };

    /// <summary>Lam with the alef after it is one sign.</summary>
    private static readonly Dictionary<char, char> WithLam = new()
    {
        ['\u0622'] = '\uFEF5', ['\u0623'] = '\uFEF7', ['\u0625'] = '\uFEF9', ['\u0627'] = '\uFEFB',
    };

    /// <summary>Texts that are joined already, or have no such letters, stay as they are.</summary>
    public static string Join(string text) =>
        text.AsSpan().ContainsAnyInRange('\u0600', '\u06FF') ? JoinLetters(string.Concat(text.Where(static c => !IsMark(c)))) : text;

    private static bool IsMark(char c) => c is >= '\u064B' and <= '\u065F' or '\u0670';

    private static bool ReachesOn(char c) => c == Kashida || Long.ContainsKey(c);

    private static bool ReachesBack(char c) => ReachesOn(c) || Short.ContainsKey(c);

    private static string JoinLetters(string text)
    {
        var joined = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
        {
            char letter = text[i];
            char next = i + 1 < text.Length ? text[i + 1] : ' ';
            int back = i > 0 && ReachesOn(text[i - 1]) && ReachesBack(letter) ? 1 : 0;
            if (letter == Lam && WithLam.TryGetValue(next, out char both))
            {
                joined.Append((char)(both + back));
                i++;
            }
            else if (Long.TryGetValue(letter, out char first))
            {
                joined.Append((char)(first + back + (ReachesBack(next) ? 2 : 0)));
            }
            else
            {
                joined.Append(Short.TryGetValue(letter, out first) ? (char)(first + back) : letter);
            }
        }

        return joined.ToString();
    }
}
