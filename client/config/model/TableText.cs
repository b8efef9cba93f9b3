namespace Client.Config;

/// <summary>The lines of a table's text.</summary>
public static class TableText
{
    private const string WithNotes = "Text/Data/";

    /// <summary>
    /// Blanks the two lines of notes that the files of one folder carry below their header.
    /// They stay as empty lines, which no table reads, so that faults name the line of the file.
    /// </summary>
    public static string BytesFormat(string path, string text)
    {
        if (!path.Contains(WithNotes) || !text.Contains('\n'))
            return text;

        var header = text.IndexOf('\n');
        var first = text.IndexOf('\n', header + 1);
        if (first < 0)
            throw new FormatException("the two lines of notes below the header are missing");

        var second = text.IndexOf('\n', first + 1);
        return string.Concat(text.AsSpan(0, header), "\n\n", second < 0 ? "" : text.AsSpan(second));
    }

    /// <summary>Every line that isn't empty, with its number from 1; lines end with LF, CR or both.</summary>
    internal static IEnumerable<(int Number, ReadOnlyMemory<char> Line)> Lines(string text)
    {
        var number = 0;
        var start = text.StartsWith('\uFEFF') ? 1 : 0;

        while (start < text.Length)
        {
            number++;
            var length = text.AsSpan(start).IndexOfAny('\r', '\n');
            var end = length < 0 ? text.Length : start + length;
            if (end > start || number == 1)
                yield return (number, text.AsMemory(start, end - start));

            start = end + (end + 1 < text.Length && text[end] == '\r' && text[end + 1] == '\n' ? 2 : 1);
        }
    }
}
