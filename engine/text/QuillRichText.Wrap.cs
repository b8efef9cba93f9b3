using System.Text;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>From here on every character may start a line.</summary>
    private const char FirstEastern = '\u3000';

    private const string NeverFirst = "，。、；：！？…）》〉」』】〕”’％,.;:!?)%";

    private const string NeverLast = "（《〈「『【〔“‘(";

    private static readonly StringBuilder Wrapped = new();

    /// <summary>The last wrap left out what didn't fit on the last line.</summary>
    public static bool TextWasCut { get; private set; }

    /// <summary>Puts in line breaks so that the text fits the rectangle.</summary>
    /// <param name="keepCharCount">Breaks only replace spaces; printing breaks the rest where it meets the edge.</param>
    /// <returns>True when no break was needed.</returns>
    public static bool WrapText(string? text, out string finalText, bool keepCharCount = false)
    {
        finalText = "";
        TextWasCut = true;
        if (rectWidth < 1 || rectHeight < 1 || finalLineHeight < 1)
            return false;

        float height = maxLines > 0 ? MathF.Min(rectHeight, finalLineHeight * maxLines) : rectHeight;
        int maxLineCount = (int)MathF.Floor(MathF.Min(maxLines > 0 ? maxLines : 1000000, height / finalLineHeight) + 0.01f);
        if (maxLineCount == 0)
            return false;

        if (string.IsNullOrEmpty(text))
            text = " ";

        var s = Wrapped.Clear();
        int start = 0, offset = 0, lineCount = 1, lastBreak = 0;
        char prev = '\0';
        float remaining = rectWidth;
        bool lineIsEmpty = true, fits = true, eastern = false, cut = false;
        for (; offset < text.Length; offset++)
        {
            char ch = text[offset];
            eastern |= ch >= FirstEastern && ch is < FirstArabic or > LastArabic;
            if (ch == '\n')
            {
                if (lineCount == maxLineCount)
                    break;

                s.Append(text, start, offset - start + 1);
                start = offset + 1;
                StartLine();
                continue;
            }

            int afterTag = offset;
            if (encoding && ch == '[' && ParseSymbol(text, ref afterTag))
            {
                offset = afterTag - 1;
                continue;
            }

            float width = GetAdvance(text, offset, prev, out var symbol);
            if (symbol is null && width == 0)
                continue;

            width += finalSpacingX;
            remaining -= width;
            if (ch == ' ' && !eastern && symbol is null)
            {
                if (prev == ' ')
                {
                    s.Append(' ');
                    start = offset + 1;
                }
                else if (start < offset)
                {
                    bool dropSpace = lineCount == maxLineCount && remaining <= 0;
                    s.Append(text, start, offset - start + (dropSpace ? 0 : 1));
                    start = offset + 1;
                    lineIsEmpty = false;
                }
            }

            bool mayBreak = !NeverFirst.Contains(ch) && !NeverLast.Contains(prev);
            if (MathF.Round(remaining) >= 0)
            {
                if (mayBreak && ch != ' ')
                    lastBreak = offset;
                prev = ch;
                SkipSymbol();
                continue;
            }

            fits = false;
            if (!lineIsEmpty && lineCount < maxLineCount)
            {
                // The word moves to the next line as a whole, so it is read again.
                offset = start - 1;
                EndLine(s, keepCharCount);
                StartLine();
                continue;
            }

            if (!mayBreak && lastBreak > start && lineCount < maxLineCount)
            {
                // Punctuation takes the character that it belongs to along.
                s.Append(text, start, lastBreak - start);
                start = lastBreak;
                offset = start - 1;
                EndLine(s, keepCharCount);
                StartLine();
                continue;
            }

            s.Append(text, start, Math.Max(0, offset - start));
            if (lineCount == maxLineCount)
            {
                cut = true;
                break;
            }

            EndLine(s, keepCharCount);
            StartLine();
            if (ch == ' ' && symbol is null)
            {
                start = offset + 1;
                continue;
            }

            start = offset;
            remaining -= width;
            SkipSymbol();

            void SkipSymbol()
            {
                if (symbol is null)
                    return;

                offset += symbol.length - 1;
                prev = '\0';
            }
        }

        if (!cut && start < offset)
            s.Append(text, start, offset - start);
        finalText = s.ToString();
        TextWasCut = cut || offset < text.Length;
        return fits && (offset >= text.Length || lineCount <= Math.Min(maxLines, maxLineCount));

        void StartLine()
        {
            lineCount++;
            lineIsEmpty = true;
            prev = '\0';
            remaining = rectWidth;
        }
    }

    private static void EndLine(StringBuilder s, bool keepCharCount)
    {
        if (s.Length > 1 && s[^1] == ' ')
            s[^1] = '\n';
        else if (!keepCharCount)
            s.Append('\n');
    }
}
