/*
 * Cuts a line into words and takes single words apart. Split asks Length where each word ends, and
 * leaves quotes and brackets in the word, so that a list or record can be split again once its
 * outer brackets are off. Pair and Unquote then work on one such word.
 */
using System.Text;

namespace Engine;

/// <summary>How templates are cut into words: at spaces, but not within quotes, brackets and braces.</summary>
internal static class Words
{
    public static List<string> Split(ReadOnlySpan<char> text)
    {
        var words = new List<string>();
        for (int i = 0; i < text.Length;)
        {
            if (text[i] == ' ')
            {
                i++;
                continue;
            }

            // Only at the start of a word does this begin a remark: "a//b" stays one word.
            if (text[i..].StartsWith("//"))
                break;

            // At least 1, since no space stands here, so the loop moves on.
            int end = i + Length(text[i..]);
            words.Add(text[i..end].ToString());
            i = end;
        }

        return words;
    }

    /// <summary>Cuts "name=value"; the name is null for all other words.</summary>
    public static (string? Name, string Value) Pair(string word)
    {
        int end = 0;
        while (end < word.Length && (char.IsLetterOrDigit(word[end]) || word[end] is '_' or '.'))
            end++;
        // Only the first '=' cuts: "a=b=c" gives "a" and "b=c". A quoted word has no name, as its
        // quotation mark ends the search at 0.
        return end > 0 && end < word.Length && word[end] == '=' && !char.IsDigit(word[0]) ? (word[..end], word[(end + 1)..]) : (null, word);
    }

    /// <summary>The text that a quoted word stands for; other words are themselves.</summary>
    public static string Unquote(string word)
    {
        if (word is not ['"', .., '"'])
            return word;

        var text = new StringBuilder(word.Length);
        for (int i = 1; i < word.Length - 1; i++)
        {
            // The limit keeps the closing quotation mark from being taken as an escaped character.
            if (word[i] == '\\' && i + 2 < word.Length)
                text.Append(word[++i] == 'n' ? '\n' : word[i]);
            else
                text.Append(word[i]);
        }

        return text.ToString();
    }

    /// <summary>
    /// Counts up to the first space outside quotes and brackets: for a="x y" b it is 7.
    /// </summary>
    private static int Length(ReadOnlySpan<char> text)
    {
        bool quoted = false;
        int open = 0, i = 0;
        for (; i < text.Length && (quoted || open > 0 || text[i] != ' '); i++)
        {
            char c = text[i];
            if (quoted && c == '\\')
                i++;
            else if (c == '"')
                quoted = !quoted;
            else if (!quoted && c is '[' or '{')
                open++;
            else if (!quoted && c is ']' or '}')
                open--;
        }

        // A backslash at the very end moves i past the text, but then the quote is still open and
        // this throws.
        return quoted || open != 0
            ? throw new FormatException(quoted ? "a quotation mark isn't closed" : "a bracket isn't closed")
            : i;
    }
}
