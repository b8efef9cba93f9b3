/*
 * Makes the quads for a caret and for selected text by laying the text out itself. Print goes
 * through the characters; Open adds the first two corners of a highlight and Close the last two,
 * so nothing else may be added to that list in between. EndLine aligns the corners of its line, so
 * a highlight must be closed before it and opened again on the next line. The caret stands at the
 * end index as it was given, even when that is the smaller one.
 */
using System.Numerics;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Adds the quad of a caret before the character at the end index, and quads over what lies between both indices.</summary>
    public static void PrintCaretAndSelection(string? text, int start, int end, List<Vector3>? caret, List<Vector3>? highlight) =>
        new SelectionPrinter(Math.Min(start, end), Math.Max(start, end), end, caret, highlight).Print(string.IsNullOrEmpty(text) ? " " : text);

    private struct SelectionPrinter(int from, int to, int caretAt, List<Vector3>? caret, List<Vector3>? highlight)
    {
        /// <summary>How wide a caret is, and the mark of a selected line break.</summary>
        private const float CaretWidth = 2;

        private readonly float _height = fontScale * fontSize;
        private int _firstCaret = caret?.Count ?? 0, _firstHighlight = highlight?.Count ?? 0;
        private float _x, _y, _extra, _selectedEnd;
        private char _prev;
        private bool _caretIsSet, _isOpen;

        public void Print(string text)
        {
            for (int i = 0; i < text.Length; i++)
            {
                // Not a test for equality, as a symbol can carry i past the caret's index;
                // SetCaret adds the quad only once.
                if (i >= caretAt)
                    SetCaret();
                if (i >= to)
                    Close();

                char ch = text[i];
                bool selected = i >= from && i < to;
                if (ch == '\n')
                {
                    Close();
                    if (selected)
                        MarkBreak();
                    EndLine();
                    continue;
                }

                if (!TakesRoom(text, ref i, ref _prev, out float width, out var symbol))
                    continue;

                if (MathF.Round(_x + width + finalSpacingX) > rectWidth)
                {
                    if (_x == 0)
                        return;

                    // Nothing on this line is highlighted yet and the selected character moves
                    // down, so a mark at the line's end shows the break.
                    if (selected && !_isOpen)
                        MarkBreak();
                    Close();
                    EndLine();
                }

                if (selected)
                    Open();
                // Leaves out the spacing: two characters of 10 with a spacing of 2 are covered
                // from 0 to 22, not to 24.
                _selectedEnd = _x + width;
                _x += width + finalSpacingX;
                _prev = ch;
                if (symbol != null)
                {
                    _extra = MathF.Max(_extra, symbol.height - fontSize);
                    i += symbol.length - 1;
                    _prev = '\0';
                }
            }

            // The loop doesn't meet a caret that stands at the text's end.
            SetCaret();
            // A selection that reaches the end of an empty last line would show nothing there
            // without this mark.
            if (!_isOpen && from < to && to == text.Length)
                MarkBreak();
            Close();
            EndLine();
        }

        private void SetCaret()
        {
            if (!_caretIsSet && caret != null)
                AddCorners(caret, new(_x - CaretWidth / 2, -_y - _height), new(_x + CaretWidth / 2, -_y));
            _caretIsSet = true;
        }

        private readonly void MarkBreak()
        {
            if (highlight != null)
                AddCorners(highlight, new(_x, -_y - _height), new(_x + CaretWidth, -_y));
        }

        private void Open()
        {
            if (_isOpen)
                return;

            _isOpen = true;
            highlight?.Add(new(_x, -_y - _height, 0));
            highlight?.Add(new(_x, -_y, 0));
        }

        private void Close()
        {
            if (!_isOpen)
                return;

            _isOpen = false;
            highlight?.Add(new(_selectedEnd, -_y, 0));
            highlight?.Add(new(_selectedEnd, -_y - _height, 0));
        }

        private void EndLine()
        {
            // Align needs the width of the whole line, so it runs before _x goes back to 0. Then
            // the first indices move on, so that no corner is shifted twice.
            if (caret != null)
                Align(caret, _firstCaret, _x - finalSpacingX, 0, null, _extra);
            if (highlight != null)
                Align(highlight, _firstHighlight, _x - finalSpacingX, 0, null, _extra);
            (_firstCaret, _firstHighlight) = (caret?.Count ?? 0, highlight?.Count ?? 0);
            _y += _extra + finalLineHeight;
            (_x, _extra, _prev) = (0, 0, '\0');
        }
    }
}
