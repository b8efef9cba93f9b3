namespace Client.Config;

/// <summary>A table without a row class: cells by row and column.</summary>
public sealed class NSimpleCSVData
{
    private readonly string _name;

    public NSimpleCSVData(string name, string text)
    {
        _name = name;
        foreach (var (number, line) in TableText.Lines(text))
        {
            var cells = line.ToString().Split(NData.Separator);
            if (number == 1)
                Keys = [.. cells.Where(key => key != "")];
            else
                Data.Add(cells);
        }
    }

    public string[] Keys { get; } = [];
    public List<string[]> Data { get; } = [];

    /// <summary>A cell as the type of the default, which stands for an empty one.</summary>
    public T GetData<T>(int index, string keyName, T defaultValue)
    {
        var column = Array.IndexOf(Keys, keyName);
        if (column < 0)
        {
            Log.Error($"Can't find Value, index = {index}, keyName = {keyName}, csvName = {_name}");
            return defaultValue;
        }

        return Data[index][column] is { Length: > 0 } cell ? CellFormats.Read<T>(cell) : defaultValue;
    }
}
