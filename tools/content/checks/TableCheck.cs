using System.Globalization;
using System.Text.RegularExpressions;
using Client.Game;

namespace Content;

/// <summary>Finds lines that the game would misread or pass over: rows with too many or too few cells, ids and keys that are there already.</summary>
public static partial class TableCheck
{
    private const int Notes = 2;

    /// <summary>An empty one would be a gift, or nothing for money. Who means that writes 0, or 2,0,0; among lists.</summary>
    private static readonly string[] Prices = ["COST", "COUNT", "ITEM_COST", "CURRENCY_TYPE", "CURRENCY_COUNT"];

    /// <param name="folder">Of all tables and texts.</param>
    public static IEnumerable<string> Faults(string folder, string file)
    {
        var lines = File.ReadAllLines(file);
        if (lines.Length == 0)
            yield break;

        var columns = lines[0].Split('@');
        var isTable = columns.Length > 1;
        var isLanguage = Enum.TryParse<ESystemLanguage>(Path.GetFileNameWithoutExtension(file).Replace("_Activity", ""), out _);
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

            if (isTable && columns.Zip(cells, CellFault).FirstOrDefault(static fault => fault != null) is { } wrong)
                yield return Fault(i, wrong);

            if (first > 1 && Array.Find(cells, IsUneven) is { } uneven)
                yield return Fault(i, $"the parts of '{uneven}' aren't alike");

            if (isLanguage && !lines[i].Contains(','))
                yield return Fault(i, "has no comma");

            // Tables whose first column has another name have several rows for one thing.
            var key = lines[i][..Math.Max(0, lines[i].IndexOfAny(['@', ',', ':']))];
            if (isTable && columns[0] != "ID" || key == "")
                continue;

            if (!seen.TryAdd(key, i + 1))
                yield return Fault(i, $"'{key}' is there already, in line {seen[key]}");
            else if (!key.Contains('{') && Heroes.Repeats(lines[i]))
                yield return Fault(i, $"has a hero's word in braces and is there for each of them, always as '{key}'");
        }

        string Fault(int line, string what) => $"{Path.GetRelativePath(Path.GetDirectoryName(folder)!, file)}:{line + 1} {what}";
    }

    private static string? CellFault(string column, string cell)
    {
        var isHour = column.StartsWith("DAY_", StringComparison.Ordinal) && Moment().IsMatch(column);
        if (cell == "")
            return isHour || Prices.Contains(column) ? $"{column} is empty" : null;
        if (cell[0] == '-' && Price().IsMatch(column))
            return $"{column} is below zero";
        // The game takes whatever has no hyphen for a time of the day.
        return Moment().IsMatch(column) && !(DateTime.TryParse(cell, CultureInfo.InvariantCulture, out _) && (cell.Contains('-') ? !isHour : cell.All(static sign => char.IsAsciiDigit(sign) || sign == ':')))
            ? $"{column} '{cell}' is no time such as 23:59:59{(isHour ? "" : " or 2037-12-31 23:59:59")}" : null;
    }

    [GeneratedRegex("COST|PRICE|GOLD|RMB|CURRENCY")]
    private static partial Regex Price();

    [GeneratedRegex("(START|END)_TIME$")]
    private static partial Regex Moment();

    /// <summary>In a list such as 1,0,50,10,230002,3;2,0,700; a wrong separator hides one of the rewards.</summary>
    private static bool IsUneven(string cell) => cell.All(static sign => char.IsAsciiDigit(sign) || sign is ',' or ';' or '-' or '.')
        && cell.Split(';', StringSplitOptions.RemoveEmptyEntries).DistinctBy(static part => part.Count(',')).Skip(1).Any();
}
