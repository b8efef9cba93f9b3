using System.Text;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Letters in the shape that their neighbours ask for.</summary>
    private const char FirstArabic = '\uFE70';
    private const char LastArabic = '\uFEFC';

    /// <summary>
    /// Puts lines with Arabic into the order in which they are drawn, from left to right. Do it after they were broken, since
    /// the first line takes what is read first. Codes go on holding what they held.
    /// </summary>
    public static string TurnLines(string text)
    {
        if (!text.AsSpan().ContainsAnyInRange(FirstArabic, LastArabic))
            return text;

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

            i += Symbols && GetSymbol(text, i, text.Length) is { } symbol ? symbol.length : 1;
            if (text[start] != '\n')
            {
                line.Add(new(text[start..i], codes));
                continue;
            }

            AppendTurned(turned, line);
            turned.Append('\n');
            line.Clear();
        }

        AppendTurned(turned, line);
        return turned.ToString();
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

    private static void AppendTurned(StringBuilder turned, List<Piece> line)
    {
        string[] codes = [];
        for (int end = line.Count; end > 0;)
        {
            int start = StartOfRun(line, end - 1);
            for (int i = start; i < end; i++)
            {
                Change(line[i].Codes);
                turned.Append(end - start > 1 ? line[i].Text : Mirror(line[i].Text));
            }

            end = start;
        }

        Change([]);

        void Change(string[] next)
        {
            if (next == codes)
                return;

            turned.AppendJoin("", codes.Select(EndOf)).AppendJoin("", next);
            codes = next;
        }
    }

    /// <summary>Numbers and words in other letters keep their own order.</summary>
    private static int StartOfRun(List<Piece> line, int last)
    {
        int start = last;
        for (int i = last - 1; i >= 0 && line[last].RunsRight && !line[i].IsArabic; i--)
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

    /// <summary>A character or symbol, and the codes that hold it.</summary>
    private readonly record struct Piece(string Text, string[] Codes)
    {
        public bool IsDigit => Text[0] is >= '\u0660' and <= '\u0669';
        public bool IsArabic => Text[0] is >= '\u0600' and <= '\u06FF' or >= FirstArabic and <= LastArabic && !IsDigit;
        public bool RunsRight => char.IsLetterOrDigit(Text[0]) && !IsArabic;
    }
}
