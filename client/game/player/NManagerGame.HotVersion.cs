namespace Client.Game;

public sealed partial class NManagerGame
{
    private int[] m_HotVersion = [];

    /// <summary>The numbers of the game data's version, which every request tells; 0 where there is none.</summary>
    public int GetHotVersion(int state) => m_HotVersion.ElementAtOrDefault(state);

    public async Task LoadVersion() => m_HotVersion = await NLoadResource.Read(NConstValue.HotUpdateVersion, static text => FindVersion(text) is { Length: > 0 } numbers
        ? CellFormats.ReadArray(numbers, ',', Pieces.Strict, CellFormats.ReadInt32)
        : throw new FormatException("there is no version"));

    /// <summary>The same numbers as they stand in the file, such as "3,2".</summary>
    public Task<string> LoadHotVersion() => NLoadResource.Read(NConstValue.HotUpdateVersion, FindVersion);

    /// <summary>The first line that isn't empty or a comment has a name, a colon and the numbers.</summary>
    private static string FindVersion(string text)
    {
        var (number, line) = TableText.Lines(text).FirstOrDefault(l => l.Line.Span is not ([] or ['#', ..]));
        int colon = line.Span.IndexOf(':');
        if (colon < 0 && number > 0)
            Log.Error($"Unlegal config in config.bytes, lineNum is {number}    ,   input content = {line}");
        return colon < 0 ? "" : line[(colon + 1)..].ToString();
    }
}
