/*
 * Splits a text into string cells once and turns a cell into a number only when GetData asks for
 * it. The first line gives the column names, and a name's place in Keys is the place of its cell
 * in each row.
 */
namespace Client.Config;

/// <summary>A table without a row class: cells by row and column.</summary>
public sealed class NSimpleCSVData
{
    private readonly string _name;
    /// <summary>
    /// The line number of the row at the same place in Data, kept for the messages of GetData.
    /// </summary>
    private readonly List<int> _lines = [];

    public NSimpleCSVData(string name, string text)
    {
        _name = name;
        foreach (var (number, line) in TableText.Lines(text))
        {
            var cells = line.ToString().Split(NData.Separator);
            if (number == 1)
            {
                // NCSVElement throws when a name stands there twice.
                Keys = new NCSVElement([.. cells.Where(key => key != "")]).GetKeys();
                continue;
            }

            Data.Add(cells);
            _lines.Add(number);
        }
    }

    public string[] Keys { get; } = [];
    public List<string[]> Data { get; } = [];

    /// <summary>A cell as a number; the default stands for an empty one.</summary>
    public int GetData(int index, string keyName, int defaultValue)
    {
        var column = Array.IndexOf(Keys, keyName);
        if (column < 0)
        {
            Log.Error($"Can't find Value, index = {index}, keyName = {keyName}, csvName = {_name}");
            return defaultValue;
        }

        try
        {
            // Thrown inside the try, so that a short line is also reported with its number and
            // column.
            var cell = column < Data[index].Length ? Data[index][column] : throw new FormatException("the line ends before it");
            return cell.Length > 0 ? CellFormats.ReadInt32(cell) : defaultValue;
        }
        catch (FormatException e)
        {
            throw new FormatException($"line {_lines[index]}, column \"{keyName}\": {e.Message}", e);
        }
    }
}
