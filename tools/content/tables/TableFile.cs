namespace Content;

/// <summary>A table that this build writes: the columns are those of the file, the rows are made anew.</summary>
public sealed class TableFile
{
    private const char Separator = '@';
    private readonly string _path;
    private readonly string _madeFrom;
    private readonly List<string> _rows = [];

    public TableFile(string path, string madeFrom)
    {
        _path = path;
        _madeFrom = madeFrom;
        Columns = File.ReadLines(path).First().Split(Separator);
    }

    public string[] Columns { get; }

    public void Add(Dictionary<string, object> cells)
    {
        if (cells.Keys.Except(Columns).ToArray() is { Length: > 0 } unknown)
            throw new InvalidDataException($"{Path.GetFileName(_path)} has no column {string.Join(", ", unknown)}");

        _rows.Add(string.Join(Separator, Columns.Select(column => cells.TryGetValue(column, out var cell) ? Text(cell) : "")));
    }

    /// <summary>Writes the file unless it holds these rows already.</summary>
    public void Save()
    {
        var text = string.Join('\n', [string.Join(Separator, Columns), _madeFrom, $"{_rows.Count} rows", .. _rows]) + "\n";
        if (File.ReadAllText(_path) != text)
            File.WriteAllText(_path, text);
    }

    /// <summary>Pieces of a list stand between ";".</summary>
    private static string Text(object cell) => cell switch
    {
        string text => text,
        System.Collections.IEnumerable list => string.Join(';', list.Cast<object>().Select(Text)),
        IFormattable number => number.ToString(null, System.Globalization.CultureInfo.InvariantCulture),
        _ => cell.ToString()!,
    };
}
