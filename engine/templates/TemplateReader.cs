/*
 * Builds a tree of lines from a template's text, where the indent of a line decides its parent.
 * The list of open lines is the path from an invisible top to the last line taken in; a line that
 * can't be read becomes a fault, and reading goes on with the next.
 */
namespace Engine;

/// <summary>Turns the text of a template into lines, with what is indented below what it belongs to.</summary>
internal static class TemplateReader
{
    private const int Indent = 2;

    public static List<TemplateLine> Read(string file, TextReader text, Faults faults)
    {
        var top = new TemplateLine(file, 0);
        var open = new List<TemplateLine> { top };
        int number = 0;
        while (text.ReadLine() is { } line)
        {
            number++;
            int spaces = line.Length - line.TrimStart(' ').Length;
            try
            {
                var words = Words.Split(line.TrimEnd());
                // Blank lines and mere remarks leave here, whatever their indent, so line[spaces]
                // below stays within the line.
                if (words.Count == 0)
                    continue;

                int level = spaces / Indent;
                if (spaces % Indent != 0 || line[spaces] == '\t' || level >= open.Count)
                    throw new FormatException($"a line may stand {Indent} spaces further in than the one it belongs to");

                // With top, A and B open, a line at level 1 drops B and goes below A.
                open.RemoveRange(level + 1, open.Count - level - 1);
                var read = new TemplateLine(file, number, words);
                open[level].Children.Add(read);
                open.Add(read);
            }
            catch (FormatException e)
            {
                faults.All.Add(new($"{file}:{number}", e.Message));
            }
        }

        return top.Children;
    }
}
