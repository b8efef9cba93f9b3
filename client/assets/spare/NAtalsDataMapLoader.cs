using System.Text;

namespace Client.Assets;

/// <summary>The sheets of pictures that a level draws from.</summary>
public readonly record struct LevelAtlasInfo(string LevelName, IReadOnlyList<string> LevelAtlas);

/// <summary>Knows which sheets of pictures each level needs.</summary>
public static class NAtalsDataMapLoader
{
    private const string Map = "Text/AtalsDataMap";

    public static Dictionary<string, LevelAtlasInfo> levelName2Atla { get; } = [];

    /// <summary>Without a map nothing changes, and nobody is called.</summary>
    public static void SetAtalsDataMap(Callback callback) => NManagerAssets.LoadAsset<byte[]>(Map, file =>
    {
        if (file is null)
            return;

        foreach (string[] cells in new NSimpleCSVData(Map, Encoding.UTF8.GetString(file)).Data)
            levelName2Atla[cells[0]] = new(cells[0], cells[1..]);
        callback();
    });
}
