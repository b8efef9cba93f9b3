/*
 * Wraps one text into a string with line breaks, measured against rectWidth, which must be set
 * before the struct is made. Run steps through the text with TakeNext, while the characters from
 * _start on wait until it is settled which line they go to. EndWord settles a word at its space;
 * Overflow sends the waiting characters to the next line, where they are read again, or splits
 * them. All instances share one string builder, so one run must end before the next instance is
 * made.
 */
using System.Text;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Goes through a text once and puts a line break in wherever the next character or word has no room.</summary>
    private struct LineBreaker(string text, int mostLines, bool keepCharCount)
    {
        /// <summary>From here on every character may start a line, but for those within a word or number in other letters.</summary>
        private const char FirstEastern = '\u3000';

        private static readonly StringBuilder Wrapped = new();

        private readonly StringBuilder _wrapped = Wrapped.Clear();

        /// <summary>What lies from the start to the offset isn't in the wrapped text yet.</summary>
        private int _start, _offset;

        /// <summary>
        /// Counts from 1 and is compared with mostLines for equality, so a limit of 0 never ends
        /// the text.
        /// </summary>
        private int _line = 1;
        private int _lastBreak;
        private float _left = rectWidth;
        private char _prev;
        private bool _lineIsEmpty = true, _eastern, _cut;

        /// <summary>No break was needed yet.</summary>
        public bool Fits { get; private set; } = true;

        public readonly int Line => _line;
        public readonly bool IsAtEnd => _offset >= text.Length;

        public string Run()
        {
            while (!IsAtEnd && TakeNext())
                _offset++;

            if (!_cut)
                Append(_offset);
            return _wrapped.ToString();
        }

        /// <summary>False when the last line is full.</summary>
        private bool TakeNext()
        {
            char ch = text[_offset];
            // Stays set for the rest of the text: after the first such character, spaces no longer
            // end words and mayBreak alone decides.
            _eastern |= ch >= FirstEastern && ch is < FirstArabic or > LastArabic;
            if (ch == '\n')
                return TakeLineBreak();

            int afterTag = _offset;
            if (encoding && ch == '[' && ParseSymbol(text, ref afterTag))
            {
                // The code stays among the waiting characters but takes no width; one less, as Run
                // adds 1.
                _offset = afterTag - 1;
                return true;
            }

            float width = GetAdvance(text, _offset, _prev, out var symbol);
            if (symbol is null && width == 0)
                return true;

            width += finalSpacingX;
            _left -= width;
            bool isSpace = ch == ' ' && symbol is null;
            if (isSpace && !_eastern)
                EndWord();

            bool mayBreak = !_eastern || !char.IsAsciiLetterOrDigit(ch) || !char.IsAsciiLetterOrDigit(_prev);
            // Up to half a unit too much still counts as fitting: -0.4 rounds to 0, but -0.6 to
            // -1.
            if (MathF.Round(_left) < 0)
                return Overflow(width, isSpace, mayBreak, symbol);

            if (mayBreak && ch != ' ')
                _lastBreak = _offset;
            _prev = ch;
            Skip(symbol);
            return true;
        }

        private bool TakeLineBreak()
        {
            if (_line == mostLines)
                return false;

            Append(_offset + 1);
            StartLine();
            return true;
        }

        private void EndWord()
        {
            if (_prev == ' ')
            {
                _wrapped.Append(' ');
                _start = _offset + 1;
            }
            else if (_start < _offset)
            {
                bool dropSpace = _line == mostLines && _left <= 0;
                Append(_offset + (dropSpace ? 0 : 1));
                _start = _offset + 1;
                _lineIsEmpty = false;
            }
        }

        private bool Overflow(float width, bool isSpace, bool mayBreak, BMSymbol? symbol)
        {
            Fits = false;
            bool isLast = _line == mostLines;
            // Within a word or number among eastern letters, the line ends before that word if it
            // began behind _start; otherwise the word is split here.
            bool takesAlong = _lineIsEmpty && !mayBreak && _lastBreak > _start;
            if (!isLast && (!_lineIsEmpty || takesAlong))
            {
                // A word moves to the next line as a whole and is read again there.
                if (takesAlong)
                    Append(_lastBreak);
                _offset = _start - 1;
                EndLine();
                return true;
            }

            Append(_offset);
            if (isLast)
            {
                _cut = true;
                return false;
            }

            EndLine();
            if (isSpace)
            {
                _start = _offset + 1;
                return true;
            }

            // StartLine gave back the full width, so the character that overflowed is charged to
            // the new line.
            _left -= width;
            _prev = text[_offset];
            Skip(symbol);
            return true;
        }

        private void Append(int end)
        {
            if (end <= _start)
                return;

            _wrapped.Append(text, _start, end - _start);
            _start = end;
        }

        private void Skip(BMSymbol? symbol)
        {
            if (symbol is null)
                return;

            _offset += symbol.length - 1;
            _prev = '\0';
        }

        private void EndLine()
        {
            // The space at the break turns into the line feed, which leaves the count as it was;
            // without a space a line feed is put in, unless keepCharCount forbids the extra
            // character.
            if (_wrapped.Length > 1 && _wrapped[^1] == ' ')
                _wrapped[^1] = '\n';
            else if (!keepCharCount)
                _wrapped.Append('\n');
            StartLine();
        }

        private void StartLine()
        {
            _line++;
            _lineIsEmpty = true;
            _prev = '\0';
            _left = rectWidth;
        }
    }
}
