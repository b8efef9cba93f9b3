using System.Runtime.InteropServices;

namespace Client.Config;

/// <summary>
/// One line of a table: its cells by column name. A table that is read uses one for all its lines,
/// so a row copies what it keeps.
/// </summary>
public sealed class NCSVElement
{
    private readonly Dictionary<string, int> _positions = [];
    private readonly List<Range> _cells = [];
    private string _text = "";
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

    public string[] GetValues() => [.. _cells.Select(cell => _text[cell])];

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
        _positions.TryGetValue(key, out var position) ? Cell(position) : default;

    /// <summary>Adds a column to a line that is being written; the first value of a name stays.</summary>
    public void Add(string key, string value)
    {
        if (!_positions.TryAdd(key, _positions.Count))
            return;

        _cells.Add(_text.Length..(_text.Length + value.Length));
        _text += value;
    }

    /// <summary>Takes the cells of the next line.</summary>
    public void AddValues(ReadOnlyMemory<char> line)
    {
        _cells.Clear();
        if (!MemoryMarshal.TryGetString(line, out _text!, out int start, out int length))
            (_text, start, length) = (line.ToString(), 0, line.Length);

        int end = start + length;
        while (_cells.Count < _positions.Count)
        {
            int cell = _text.AsSpan(start, end - start).IndexOf(NData.Separator);
            if (cell < 0)
            {
                _cells.Add(start..end);
                return;
            }

            _cells.Add(start..(start + cell));
            start += cell + 1;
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
                var cell = Cell(position);
                if (!cell.IsEmpty || column.Required)
                    column.Read(row, cell);
            }
        }
        catch (FormatException e)
        {
            throw Fault(name, e);
        }
    }

    private ReadOnlySpan<char> Cell(int position) =>
        position < _cells.Count ? _text.AsSpan(_cells[position].Start.Value, _cells[position].End.Value - _cells[position].Start.Value) : default;

    private static FormatException Fault(string column, Exception e) => new($"column \"{column}\": {e.Message}", e);
}
