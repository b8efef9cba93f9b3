using System.Numerics;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>How wide a caret is, and the mark of a selected line break.</summary>
    private const float CaretWidth = 2;

    /// <summary>Adds the quad of a caret before the character at the end index, and quads over what lies between both indices.</summary>
    public static void PrintCaretAndSelection(string? text, int start, int end, List<Vector3>? caret, List<Vector3>? highlight)
    {
        if (string.IsNullOrEmpty(text))
            text = " ";

        var (from, to) = (Math.Min(start, end), Math.Max(start, end));
        float height = fontScale * fontSize;
        float x = 0, y = 0, extra = 0, selectedEnd = 0;
        int firstCaret = caret?.Count ?? 0, firstHighlight = highlight?.Count ?? 0;
        char prev = '\0';
        bool caretIsSet = false, open = false;
        int i = 0;
        for (; i < text.Length; i++)
        {
            if (i >= end)
                SetCaret();
            if (i >= to)
                Close();

            char ch = text[i];
            bool selected = i >= from && i < to;
            if (ch == '\n')
            {
                Close();
                if (selected)
                    Mark(x);
                EndLine();
                continue;
            }

            if (!TakesRoom(text, ref i, ref prev, out float width, out var symbol))
                continue;

            if (MathF.Round(x + width + finalSpacingX) > rectWidth)
            {
                if (x == 0)
                    return;

                if (selected && !open)
                    Mark(x);
                Close();
                EndLine();
            }

            if (selected && !open)
            {
                open = true;
                highlight?.Add(new(x, -y - height, 0));
                highlight?.Add(new(x, -y, 0));
            }

            selectedEnd = x + width;
            x += width + finalSpacingX;
            prev = ch;
            if (symbol != null)
            {
                extra = MathF.Max(extra, symbol.height - fontSize);
                i += symbol.length - 1;
                prev = '\0';
            }
        }

        SetCaret();
        if (!open && from < to && to == text.Length)
            Mark(x);
        Close();
        EndLine();

        void SetCaret()
        {
            if (!caretIsSet && caret != null)
                AddCorners(caret, new(x - CaretWidth / 2, -y - height), new(x + CaretWidth / 2, -y));
            caretIsSet = true;
        }

        void Mark(float at)
        {
            if (highlight != null)
                AddCorners(highlight, new(at, -y - height), new(at + CaretWidth, -y));
        }

        void Close()
        {
            if (!open)
                return;

            open = false;
            highlight?.Add(new(selectedEnd, -y, 0));
            highlight?.Add(new(selectedEnd, -y - height, 0));
        }

        void EndLine()
        {
            if (caret != null)
                Align(caret, firstCaret, x - finalSpacingX, 0, null, extra);
            if (highlight != null)
                Align(highlight, firstHighlight, x - finalSpacingX, 0, null, extra);
            (firstCaret, firstHighlight) = (caret?.Count ?? 0, highlight?.Count ?? 0);
            y += extra + finalLineHeight;
            (x, extra, prev) = (0, 0, '\0');
        }
    }
}
