namespace Content;

/// <summary>A fault in a recipe; the message starts with file and line.</summary>
public sealed class RecipeException(string message) : Exception(message)
{
    /// <summary>All at once, so that they can be mended together.</summary>
    public static void ThrowAny(IEnumerable<string> faults)
    {
        var all = string.Join('\n', faults);
        if (all != "")
            throw new RecipeException(all);
    }

    /// <summary>An id, the second word of each line, that is there already. Of a file that was copied as a whole, the first one tells enough.</summary>
    public static void ThrowTwice(IEnumerable<Line> lines) => ThrowAny(
        lines.GroupBy(static line => line.Word(1))
            .SelectMany(static same => same.Skip(1), static (same, line) => (First: same.First(), Line: line))
            .DistinctBy(static twice => (twice.First.File, twice.Line.File))
            .Select(static twice => twice.Line.Fault($"'{twice.Line.Word(1)}' is there already, in {twice.First.File}:{twice.First.Number}").Message));
}
