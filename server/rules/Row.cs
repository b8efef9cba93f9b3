/*
 * Reads one line of a table by column name: the typed readers fetch their text through the indexer
 * and parse it the same way in every culture.
 */
using System.Globalization;

namespace Server;

internal sealed class Row(Dictionary<string, int> columns, string[] cells)
{
    /// <summary>
    /// Unlike Number, this throws on an empty cell.
    /// </summary>
    public int Id => int.Parse(cells[0], CultureInfo.InvariantCulture);

    public bool Has(string column) => columns.ContainsKey(column);

    /// <summary>
    /// A line may have fewer cells than there are columns, so those missing at its end read as
    /// empty. An unknown column throws; Has tells beforehand.
    /// </summary>
    public string this[string column] => columns[column] is var place && place < cells.Length ? cells[place] : "";

    /// <summary>An empty cell is 0.</summary>
    public int Number(string column) => this[column] is { Length: > 0 } cell ? int.Parse(cell, CultureInfo.InvariantCulture) : 0;

    public float Fraction(string column) => this[column] is { Length: > 0 } cell ? float.Parse(cell, CultureInfo.InvariantCulture) : 0;

    /// <summary>A date of the server's place. What isn't one lies before all others.</summary>
    public DateTime Time(string column) => DateTime.TryParse(this[column], CultureInfo.InvariantCulture, out var time) ? time : default;

    public float[] Fractions(string column) =>
        [.. this[column].Split(';', StringSplitOptions.RemoveEmptyEntries).Select(cell => float.Parse(cell, CultureInfo.InvariantCulture))];

    public int[] Numbers(string column) => ToNumbers(this[column]);

    /// <summary>
    /// Groups are flattened: "10,230001,3;" gives [10, 230001, 3], and an empty cell gives an empty
    /// array.
    /// </summary>
    public static int[] ToNumbers(string cell) =>
        [.. cell.Split([';', ','], StringSplitOptions.RemoveEmptyEntries).Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
