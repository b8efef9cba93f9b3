using System.Collections;

namespace Server;

/// <summary>A table of the game data. Its first line names the columns; a line without a number in front is a remark.</summary>
internal sealed class Table : IEnumerable<Row>
{
    private readonly string _name;
    private readonly bool _isLadder;
    private readonly List<Row> _all = [];
    private readonly Dictionary<int, Row> _rows = [];

    /// <param name="isLadder">The rows are levels. Whoever has reached one that isn't there any more is treated like those on the next one below.</param>
    public Table(ContentPack content, string name, bool isLadder = false)
    {
        (_name, _isLadder) = (name, isLadder);
        var lines = Lines(content, name);
        var columns = lines[0].TrimStart('\uFEFF').Split('@').Index().ToDictionary(column => column.Item, column => column.Index);
        foreach (var cells in lines.Skip(1).Select(line => line.Split('@')))
        {
            if (cells.Length < 2 || !int.TryParse(cells[0], out var id))
                continue;

            _all.Add(new Row(columns, cells));
            _rows.TryAdd(id, _all[^1]);
        }
    }

    /// <exception cref="RefusedException">The client asks for something that isn't there.</exception>
    public Row this[int id] => Find(id) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Lack(id)!);

    public Row? Find(int id) => _rows.GetValueOrDefault(id) ?? (_isLadder ? _all.Where(row => row.Id < id).MaxBy(static row => row.Id) : null);

    /// <summary>Says that there is no such row; null if there is.</summary>
    public string? Lack(int id) => _rows.ContainsKey(id) ? null : $"{_name} has no row {id}";

    /// <summary>The lines of a table or of other texts.</summary>
    public static string[] Lines(ContentPack content, string name) =>
        content.ReadText($"{ContentPack.Bundles}Text/{name}{ContentPack.BundleEnding}").ReplaceLineEndings("\n").TrimEnd('\n').Split('\n');

    public IEnumerator<Row> GetEnumerator() => _all.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
