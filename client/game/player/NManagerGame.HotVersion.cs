namespace Client.Game;

public sealed partial class NManagerGame
{
    private int[] m_HotVersion = [];

    /// <summary>The numbers of the game data's version, which every request tells; 0 where there is none.</summary>
    public int GetHotVersion(int state) => m_HotVersion.ElementAtOrDefault(state);

    public async Task LoadVersion() => m_HotVersion = await NLoadResource.Read(NConstValue.HotUpdateVersion, ParseVersion);

    /// <summary>The first line that isn't empty or a comment has a name, a colon and the numbers.</summary>
    private static int[] ParseVersion(string text)
    {
        var (number, line) = TableText.Lines(text).FirstOrDefault(l => l.Line.Span is not ([] or ['#', ..]));
        int colon = line.Span.IndexOf(':');
        if (colon < 0)
            throw new FormatException(number == 0 ? "there is no version" : $"line {number} has no colon");

        return CellFormats.ReadArray(line.Span[(colon + 1)..], ',', Pieces.Strict, CellFormats.ReadInt32);
    }
}
