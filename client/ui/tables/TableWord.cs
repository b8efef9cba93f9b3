using System.Globalization;

namespace Client.Ui;

/// <summary>
/// Lets a template write a whole table in two lines, the second for its cells:
/// <code>
/// mails table y 110 600x720 ^10 data=MailTable cell=MailCell key=_mails
///   item 580x100 hit
/// </code>
/// "item use Frame/MailRow" takes a template that has the cell on its top node.
/// Words that begin with "m_" are for the view, "view=NTableView2" takes one with header and footer. "script=Mails" leaves
/// rows and cells to the script classes MailsData and MailsCell.
/// </summary>
internal static class TableWord
{
    /// <summary>A row may show partly at both ends of the window, and one waits on either side.</summary>
    private const int Spare = 2;

    public static TemplateLine Expand(TemplateLine line)
    {
        var words = line.Words.Skip(2).ToList();
        string axis = Take(words, static w => w is "x" or "y") ?? "y";
        string row = Take(words, static w => Number(w) != null) ?? "100";
        string? script = TakeValue(words, "script");
        string[] data = script is null ? [TakeValue(words, "data") ?? nameof(NTableData)] : [nameof(NLuaTableData), $"LuaClassName={script}Data"];
        string[] cell = script is null ? [TakeValue(words, "cell") ?? nameof(NTableCell)] : [nameof(NLuaTableCell), $"LuaClassName={script}Cell"];
        string view = TakeValue(words, "view") ?? nameof(NTableView);
        var key = TakeAll(words, "key=");
        var ofView = TakeAll(words, "m_");

        var scroll = line.Replace([line.Words[0], "scroll", axis, .. words]);
        var rows = scroll.Add(["rows", view, $"m_arragement={(axis == "x" ? 0 : 1)}", .. ofView]);
        rows.Add(["+", .. data, "m_height=" + row, .. key]);
        rows.Add("m_topMark", "picture", "0x0");
        rows.Add("m_downMark", "picture", "0x0");
        foreach (var child in line.Children)
        {
            if (child.Words[0] != "item")
            {
                rows.Children.Add(child);
                continue;
            }

            bool isUsed = child.Words is [_, "use", ..];
            var cells = child.Replace([
                $"cell*{Cells(words, axis, row)}", .. isUsed ? [] : (string[])["item", .. cell], .. child.Words.Skip(1), .. isUsed ? (string[])["off"] : [],
            ]);
            cells.Children.AddRange(child.Children);
            rows.Children.Add(cells);
        }

        return scroll;
    }

    private static int Cells(List<string> words, string axis, string row)
    {
        var size = words.Select(static w => w.Split('x')).FirstOrDefault(static p => p.Length == 2 && Number(p[0]) != null && Number(p[1]) != null);
        float length = size is null ? 0 : Number(size[axis == "x" ? 0 : 1])!.Value;
        return (int)MathF.Ceiling(length / Number(row)!.Value) + Spare;
    }

    private static float? Number(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out float number) ? number : null;

    private static string? Take(List<string> words, Predicate<string> wanted)
    {
        int at = words.FindIndex(wanted);
        if (at < 0)
            return null;

        string word = words[at];
        words.RemoveAt(at);
        return word;
    }

    private static string? TakeValue(List<string> words, string name) =>
        Take(words, w => w.StartsWith(name + "=", StringComparison.Ordinal))?[(name.Length + 1)..];

    private static List<string> TakeAll(List<string> words, string start)
    {
        var taken = words.FindAll(w => w.StartsWith(start, StringComparison.Ordinal));
        words.RemoveAll(taken.Contains);
        return taken;
    }
}
