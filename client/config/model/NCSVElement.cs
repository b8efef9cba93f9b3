using System.Runtime.InteropServices;

namespace Client.Config;

/// <summary>
/// One line of a table: its cells by column name. A table that is read uses one for all its lines,
/// so a row copies what it keeps.
/// </summary>
public sealed class NCSVElement
{
    private readonly Dictionary<string, int> _positions = [];
    private string _text = "";

    /// <summary>Where each cell begins, and at the end where another one would.</summary>
    private int[] _starts;
    private int _count;

    /// <summary>The columns that a row reads one after the other, with their places; they are the same for every line.</summary>
    private readonly List<(string Name, int Position)> _order = [];
    private int _next;

    public NCSVElement() => _starts = [0];

    public NCSVElement(string[] keys)
    {
        _starts = new int[keys.Length + 1];
        foreach (var key in keys)
        {
            if (!_positions.TryAdd(key, _positions.Count))
                throw new FormatException($"the header names the column \"{key}\" twice");
        }
    }

    public string[] GetKeys() => [.. _positions.Keys];

    public string[] GetValues() => [.. Enumerable.Range(0, _count).Select(position => CellAt(position).ToString())];

    /// <summary>The text of a cell, empty when the line has no such column.</summary>
    public string Value(string key) => Find(key).ToString();

    public int Read(string key, int defaultValue) => Read(key, defaultValue, CellFormats.ReadInt32);

    /// <summary>A cell as a value; the default stands for an empty one.</summary>
    public T Read<T>(string key, T defaultValue, CellParser<T> read)
    {
        try
        {
            return Find(key) is { IsEmpty: false } cell ? read(cell) : defaultValue;
        }
        catch (FormatException e)
        {
            throw Fault(key, e);
        }
    }

    public ReadOnlySpan<char> Find(string key) =>
        _positions.TryGetValue(key, out var position) ? CellAt(position) : default;

    /// <summary>Adds a column to a line that is being written; the first value of a name stays.</summary>
    public void Add(string key, string value)
    {
        if (!_positions.TryAdd(key, _positions.Count))
            return;

        _text += value + NData.Separator;
        _count++;
        Array.Resize(ref _starts, _count + 1);
        _starts[_count] = _text.Length;
    }

    /// <summary>Takes the cells of the next line.</summary>
    public void AddValues(ReadOnlyMemory<char> line)
    {
        if (!MemoryMarshal.TryGetString(line, out _text!, out int start, out int length))
            (_text, start, length) = (line.ToString(), 0, line.Length);

        _next = 0;
        _count = 0;
        _starts[0] = start;
        // Cells are short, so each character is looked at instead of searching anew for every cell.
        for (int i = 0; i < length && _count < _positions.Count; i++)
        {
            if (_text[start + i] == NData.Separator)
                _starts[++_count] = start + i + 1;
        }

        if (_count < _positions.Count)
            _starts[++_count] = start + length + 1;
    }

    /// <summary>Goes on to the column that a row reads next. False if its cell is empty or missing.</summary>
    public bool Next(string column, out ReadOnlySpan<char> cell)
    {
        if (_next == _order.Count)
            _order.Add((column, _positions.GetValueOrDefault(column, int.MaxValue)));

        cell = CellAt(_order[_next++].Position);
        return !cell.IsEmpty;
    }

    /// <summary>Makes a row of this line.</summary>
    internal T Row<T>() where T : NDataElement, new()
    {
        T row;
        try
        {
            row = new T { Cells = this };
        }
        catch (FormatException e)
        {
            throw Fault(_order[_next - 1].Name, e);
        }

        row.LoadData(this);
        return row;
    }

    private ReadOnlySpan<char> CellAt(int position) =>
        position < _count ? _text.AsSpan(_starts[position], _starts[position + 1] - 1 - _starts[position]) : default;

    private static FormatException Fault(string column, Exception e) => new($"column \"{column}\": {e.Message}", e);
}
