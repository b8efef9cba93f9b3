using System.Globalization;
using System.Text;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Arabic letters in the shape that their neighbours ask for.</summary>
    private const char FirstArabic = '\uFE70';
    private const char LastArabic = '\uFEFC';

    /// <summary>Hebrew, Arabic as it is typed, and their lesser relatives.</summary>
    private const char FirstFromRight = '\u0590';
    private const char LastFromRight = '\u08FF';

    /// <summary>
    /// Puts lines with words that are read from the right, such as Arabic, into the order in which they are drawn, from left to
    /// right. Do it after they were broken, since the first line takes what is read first. Codes go on holding what they held.
    /// </summary>
    public static string TurnLines(string text)
    {
        if (!text.AsSpan().ContainsAnyInRange(FirstFromRight, LastFromRight) && !text.AsSpan().ContainsAnyInRange(FirstArabic, LastArabic))
            return text;

        bool fromRight = StartsAtRight(text);
        var turned = new StringBuilder(text.Length);
        var line = new List<Piece>();
        string[] codes = [];
        for (int i = 0; i < text.Length;)
        {
            int start = i;
            if (encoding && text[i] == '[' && ParseSymbol(text, ref i))
            {
                codes = Apply(text[start..i], codes);
                continue;
            }

            i += Symbols && GetSymbol(text, i, text.Length) is { } symbol ? symbol.length : StringInfo.GetNextTextElementLength(text, i);
            if (text[start] != '\n')
            {
                line.Add(new(text[start..i], codes));
                continue;
            }

            AppendLine(turned, line, fromRight);
            turned.Append('\n');
            line.Clear();
        }

        AppendLine(turned, line, fromRight);
        return turned.ToString();
    }

    /// <summary>A text runs the way that its first letter does.</summary>
    public static bool StartsAtRight(string text)
    {
        for (int i = 0; i < text.Length; i++)
        {
            if (encoding && text[i] == '[' && ParseSymbol(text, ref i))
                i--;
            else if (char.IsLetter(text[i]))
                return IsFromRight(text[i]);
        }

        return false;
    }

    /// <summary>The codes that hold what follows a further one.</summary>
    private static string[] Apply(string code, string[] codes)
    {
        if (code != "[-]" && code[1] != '/')
            return [.. codes, code];

        int ended = Array.FindLastIndex(codes, c => EndOf(c) == code);
        return ended < 0 ? codes : [.. codes[..ended], .. codes[(ended + 1)..]];
    }

    private static string EndOf(string code) =>
        code.StartsWith(LinkStart, StringComparison.Ordinal) ? LinkEnd : code.Length == 8 ? "[-]" : $"[/{code[1..]}";

    private static void AppendLine(StringBuilder turned, List<Piece> line, bool fromRight)
    {
        string[] codes = [];
        for (int start = 0, end; start < line.Count; start = end)
        {
            end = fromRight ? line.Count : EndOfWords(line, start);
            if (end > start)
                AppendTurned(start, end);
            else
                Append(line[end++], mirrored: false);
        }

        Change([]);

        void AppendTurned(int first, int end)
        {
            while (end > first)
            {
                int start = Math.Max(first, StartOfRun(line, end - 1));
                for (int i = start; i < end; i++)
                    Append(line[i], mirrored: end - start == 1);
                end = start;
            }
        }

        void Append(in Piece piece, bool mirrored)
        {
            Change(piece.Codes);
            turned.Append(mirrored ? Mirror(piece.Text) : piece.Text);
        }

        void Change(string[] next)
        {
            if (next == codes)
                return;

            turned.AppendJoin("", codes.Select(EndOf)).AppendJoin("", next);
            codes = next;
        }
    }

    /// <summary>Where words from the right end that start at an index of a line from the left; the index itself if none do.</summary>
    private static int EndOfWords(List<Piece> line, int start)
    {
        int end = start;
        for (int i = start; i < line.Count && (i == start ? line[i].IsFromRight : !line[i].IsLetterFromLeft); i++)
        {
            if (line[i].IsFromRight)
                end = i + 1;
        }

        return end;
    }

    /// <summary>Numbers and words in other letters keep their own order.</summary>
    private static int StartOfRun(List<Piece> line, int last)
    {
        int start = last;
        for (int i = last - 1; i >= 0 && line[last].RunsRight && !line[i].IsFromRight; i--)
        {
            int gap = start - i - 1;
            bool sameNumber = gap == 1 && line[i].IsDigit && line[start].IsDigit && line[i + 1].Text != " ";
            bool sameWords = !line[i].IsDigit && !line[start].IsDigit;
            if (line[i].RunsRight && (gap == 0 || sameNumber || sameWords))
                start = i;
        }

        return start;
    }

    private static string Mirror(string piece) => piece switch
    {
        "(" => ")",
        ")" => "(",
        "[" => "]",
        "]" => "[",
        "<" => ">",
        ">" => "<",
        _ => piece,
    };

    private static bool IsFromRight(char c) =>
        c is >= FirstFromRight and <= LastFromRight or >= '\uFB1D' and <= '\uFDFF' or >= FirstArabic and <= LastArabic && !char.IsDigit(c);

    /// <summary>A character or symbol, and the codes that hold it.</summary>
    private readonly record struct Piece(string Text, string[] Codes)
    {
        public bool IsDigit => Text[0] is >= '\u0660' and <= '\u0669';
        public bool IsFromRight => QuillRichText.IsFromRight(Text[0]);
        public bool RunsRight => char.IsLetterOrDigit(Text[0]) && !IsFromRight;
        public bool IsLetterFromLeft => char.IsLetter(Text[0]) && !IsFromRight;
    }
}
