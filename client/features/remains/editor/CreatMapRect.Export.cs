using System.Globalization;

namespace Client.Features;

public sealed partial class CreatMapRect
{
    private const int NoCell = -1;
    private const int HeadLines = 3;

    /// <summary>Writes both tables. Things are left as they were if their layer was never seen, or if one has no number of its kind: nobody could enter the map.</summary>
    public void BtnOutputBytes()
    {
        var (grounds, things) = (NGlobal.DataRemainsTerrainList, NGlobal.DataRemainsElementList);
        var rows = CubeDataList.Where(cell => cell.terrainType > 0)
            .Select(cell => $"{cell.index}@{CurLeveId}@{cell.terrainType}@{PictureName(cell)}@{cell.isSelect}").ToList();
        grounds.Load(Write(NConstValue.SysRemainsTerrainList, rows, grounds.GetOtherDataByLevelId(CurLeveId, rows.Count)));

        if (!CubeEventDataList.Any())
            return;

        var shown = CubeEventDataList.Where(static cell => cell.itemType > 0).ToList();
        if (shown.Find(static cell => !IsKnown(cell)) is { } odd)
        {
            Tell($"{odd.elementName} needs a number from DataRemainsElementInfo: click it twice");
            return;
        }

        rows = [.. shown.Select(cell => $"{cell.index}@{CurLeveId}@{cell.itemType}@{cell.elementName}@{NumberOf(cell)}@{cell.isSelect}")];
        things.Load(Write(NConstValue.SysRemainsElementList, rows, things.GetOtherDataByLevelId(CurLeveId, rows.Count)));
    }

    /// <summary>A cell's neighbours; -1 where the map ends.</summary>
    public int GetUpIndexByCurIndex(int cell) => OnMap(cell + m_height);
    public int GetDownIndexByCurIndex(int cell) => OnMap(cell - m_height);
    public int GetLeftIndexByCurIndex(int cell) => (cell - 1) % m_height == 0 ? NoCell : OnMap(cell - 1);
    public int GetRightIndexByCurIndex(int cell) => cell % m_height == 0 ? NoCell : OnMap(cell + 1);

    /// <summary>Which neighbours of a water cell are water too, as bits: up 8, left 4, down 2, right 1. Beyond the map and where nothing is, there is water.</summary>
    public int GetWaterIndexByCurWaterIndex(int cell) =>
        (IsWater(GetUpIndexByCurIndex(cell)) ? 8 : 0) | (IsWater(GetLeftIndexByCurIndex(cell)) ? 4 : 0)
        | (IsWater(GetDownIndexByCurIndex(cell)) ? 2 : 0) | (IsWater(GetRightIndexByCurIndex(cell)) ? 1 : 0);

    private int OnMap(int cell) => cell >= 1 && cell <= m_width * m_height ? cell : NoCell;

    private bool IsWater(int cell) => cell == NoCell || (TerrainType)_cells[cell - 1].Ground.terrainType is TerrainType.Water or TerrainType.None;

    /// <summary>A water cell gets the picture whose banks fit its neighbours.</summary>
    private string PictureName(AllCubeData cell) => cell.terrainType != (int)TerrainType.Water ? cell.terrainName
        : $"{string.Join('_', cell.terrainName.Split('_').Take(2))}_{GetWaterIndexByCurWaterIndex(cell.index)}";

    private static int? NumberOf(AllCubeEventData thing) =>
        thing.eventId.Length == 0 ? 0 : int.TryParse(thing.eventId, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static bool IsKnown(AllCubeEventData thing) =>
        NumberOf(thing) is { } number && NGlobal.DataRemainsElementInfoList[NDataRemainsElementList.GetElementId(number, thing.itemType)] != null;

    /// <summary>Replaces a table's rows. The names of its columns and the notes below them stay.</summary>
    private static string Write(string address, List<string> rows, string otherMaps)
    {
        string path = Path.Combine(TableFolder, address);
        string text = string.Join('\n', [.. File.ReadLines(path).Take(HeadLines), .. rows.Select(static (row, i) => $"{i + 1}@{row}"), otherMaps]) + '\n';
        Files.Replace(path, beside => File.WriteAllText(beside, text));
        return TableText.BytesFormat(address, text);
    }
}
