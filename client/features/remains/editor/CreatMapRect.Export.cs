using System.Text;

namespace Client.Features;

public sealed partial class CreatMapRect
{
    private const int NoCell = -1;
    private const string GroundHead = "ID@INDEX@LEVEL_ID@TERRAIN_TYPE@TERRAIN_NAME@IS_SELECT \n int@int@int@int@string@boolean \n@@@@@@\n";
    private const string ThingHead = "ID@INDEX@LEVEL_ID@ITEM_TYPE@ELEMENT_NAME@ELEMENT_ID@IS_SELECT \n int@int@int@int@string@int@boolean \n@@@@@@\n";

    /// <summary>Writes both tables. Things are left as they were if their layer was never seen, or if one has letters for a number, which the table can't hold.</summary>
    public void BtnOutputBytes()
    {
        var (grounds, things) = (NGlobal.DataRemainsTerrainList, NGlobal.DataRemainsElementList);
        var rows = CubeDataList.Where(cell => cell.terrainType > 0)
            .Select(cell => $"{cell.index}@{CurLeveId}@{cell.terrainType}@{PictureName(cell)}@{cell.isSelect}").ToList();
        grounds.Load(Write(NConstValue.SysRemainsTerrainList, GroundHead, rows, grounds.GetOtherDataByLevelId(CurLeveId, rows.Count)));

        if (!CubeEventDataList.Any())
            return;

        var shown = CubeEventDataList.Where(static cell => cell.itemType > 0).ToList();
        if (shown.Find(static cell => cell.eventId.Any(static one => !char.IsAsciiDigit(one))) is { } odd)
        {
            Log.Error($"cell {odd.index}: {odd.eventId} is no number of a thing");
            return;
        }

        rows = [.. shown.Select(cell => $"{cell.index}@{CurLeveId}@{cell.itemType}@{cell.elementName}@{(cell.eventId.Length == 0 ? "0" : cell.eventId)}@{cell.isSelect}")];
        things.Load(Write(NConstValue.SysRemainsElementList, ThingHead, rows, things.GetOtherDataByLevelId(CurLeveId, rows.Count)));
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

    private static string Write(string address, string head, List<string> rows, string otherMaps)
    {
        var text = new StringBuilder(head);
        for (int i = 0; i < rows.Count; i++)
            text.Append(i + 1).Append('@').Append(rows[i]).Append('\n');
        text.Append(otherMaps).Append('\n');

        Files.Replace(Path.Combine(TableFolder, address), beside => File.WriteAllText(beside, text.ToString()));
        return TableText.BytesFormat(address, text.ToString());
    }
}
