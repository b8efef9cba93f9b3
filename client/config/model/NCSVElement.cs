namespace Client.Config;

/// <summary>
/// One line of a table: its cells by column name. A table that is read uses one for all its lines,
/// so a row copies what it keeps.
/// </summary>
public sealed class NCSVElement
{
    private readonly Dictionary<string, int> _positions = [];
    private readonly List<ReadOnlyMemory<char>> _cells = [];
    private (TableColumn Column, int Position)[]? _columns;

    public NCSVElement() { }

    public NCSVElement(string[] keys)
    {
        foreach (var key in keys)
        {
            if (!_positions.TryAdd(key, _positions.Count))
                throw new FormatException($"the header names the column \"{key}\" twice");
        }
    }

    public string[] GetKeys() => [.. _positions.Keys];

    public string[] GetValues() => [.. _cells.Select(cell => cell.ToString())];

    /// <summary>The text of a cell, empty when the line has no such column.</summary>
    public string Value(string key) => Cell(key).ToString();

    /// <summary>A cell as the type of the default, which stands for an empty one.</summary>
    public T Read<T>(string key, T defaultValue)
    {
        try
        {
            return Cell(key) is { IsEmpty: false } cell ? CellFormats.Read<T>(cell) : defaultValue;
        }
        catch (FormatException e)
        {
            throw Fault(key, e);
        }
    }

    public ReadOnlySpan<char> Cell(string key) =>
        _positions.TryGetValue(key, out var position) && position < _cells.Count ? _cells[position].Span : default;

    /// <summary>Adds a column to a line that is being written; the first value of a name stays.</summary>
    public void Add(string key, string value)
    {
        if (_positions.TryAdd(key, _positions.Count))
            _cells.Add(value.AsMemory());
    }

    /// <summary>Takes the cells of the next line.</summary>
    public void AddValues(ReadOnlyMemory<char> line)
    {
        _cells.Clear();
        var rest = line.Span;
        var start = 0;

        while (_cells.Count < _positions.Count)
        {
            var length = rest.IndexOf(NData.Separator);
            if (length < 0)
            {
                _cells.Add(line[start..]);
                return;
            }

            _cells.Add(line.Slice(start, length));
            start += length + 1;
            rest = rest[(length + 1)..];
        }
    }

    /// <summary>Fills the properties of a row that name a column.</summary>
    internal void ReadInto(NDataElement row)
    {
        _columns ??= [.. TableColumn.Of(row.GetType()).Select(column => (column, _positions.GetValueOrDefault(column.Name, int.MaxValue)))];

        var name = "";
        try
        {
            foreach (var (column, position) in _columns)
            {
                name = column.Name;
                var cell = position < _cells.Count ? _cells[position].Span : default;
                if (!cell.IsEmpty || column.Required)
                    column.Read(row, cell);
            }
        }
        catch (FormatException e)
        {
            throw Fault(name, e);
        }
    }

    private static FormatException Fault(string column, Exception e) => new($"column \"{column}\": {e.Message}", e);
}
