using System.Globalization;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>Finds lines that the game would misread or pass over: rows with too many or too few cells, ids and keys that are there already.</summary>
public static partial class TableCheck
{
    private const int Notes = 2;

    /// <summary>An empty one would be a gift. Who means that writes 0, or 2,0,0; among lists.</summary>
    private static readonly string[] Prices = ["COST", "ITEM_COST", "CURRENCY_TYPE", "CURRENCY_COUNT"];

    /// <param name="folder">Of all tables and texts.</param>
    public static IEnumerable<string> Faults(string folder, string file)
    {
        var lines = File.ReadAllLines(file);
        var columns = lines[0].Split('@');
        var isTable = columns.Length > 1;
        var first = !isTable ? 0 : Path.GetDirectoryName(file) == folder ? 1 : 1 + Notes;
        var seen = new Dictionary<string, int>();
        for (var i = first; i < lines.Length; i++)
        {
            if (lines[i] == "" || !isTable && lines[i][0] == '#')
                continue;

            var cells = lines[i].Split('@');
            if (isTable && cells.Length != columns.Length)
            {
                yield return Fault(i, $"has {cells.Length} cells for {columns.Length} columns");
                continue;
            }

            if (columns.Zip(cells).FirstOrDefault(static cell => Prices.Contains(cell.First) && cell.Second == "").First is { } free)
                yield return Fault(i, $"{free} is empty");
            if (Array.Find(cells, static cell => Date().IsMatch(cell) && !DateTime.TryParse(cell, CultureInfo.InvariantCulture, out _)) is { } never)
                yield return Fault(i, $"there is no day '{never}'");

            if (first > 1 && Array.Find(cells, IsUneven) is { } uneven)
                yield return Fault(i, $"the parts of '{uneven}' aren't alike");

            // Tables whose first column has another name have several rows for one thing.
            var key = lines[i][..Math.Max(0, lines[i].IndexOfAny(['@', ',', ':']))];
            if ((!isTable || columns[0] == "ID") && key != "" && !seen.TryAdd(key, i + 1))
                yield return Fault(i, $"'{key}' is there already, in line {seen[key]}");
        }

        string Fault(int line, string what) => $"{Path.GetRelativePath(Path.GetDirectoryName(folder)!, file)}:{line + 1} {what}";
    }

    [GeneratedRegex(@"^\d{4}-\d+-\d+( [\d:]+)?$")]
    private static partial Regex Date();

    /// <summary>In a list such as 1,0,50,10,230002,3;2,0,700; a wrong separator hides one of the rewards.</summary>
    private static bool IsUneven(string cell) => cell.All(static sign => char.IsAsciiDigit(sign) || sign is ',' or ';' or '-' or '.')
        && cell.Split(';', StringSplitOptions.RemoveEmptyEntries).DistinctBy(static part => part.Count(',')).Skip(1).Any();
}
