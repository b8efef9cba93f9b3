using System.Globalization;

namespace Client.Features;

/// <summary>The ground of all maps. A map's number begins with its zone, a digit, and its chapter, two digits.</summary>
public sealed class NDataRemainsTerrainList : NData<NDataRemainsTerrain>
{
    private ILookup<int, NDataRemainsTerrain> _maps = Enumerable.Empty<NDataRemainsTerrain>().ToLookup(row => row.MapID);

    /// <summary>The row in the table of grounds that a picture's name and its kind stand for.</summary>
    public static int GetTerrainId(string name, int terrainType) =>
        int.Parse($"1{terrainType:00}{name[(name.LastIndexOf('_') + 1)..].PadLeft(3, '0')}", CultureInfo.InvariantCulture);

    public override void Load(string text)
    {
        base.Load(text);
        _maps = ElementList.ToLookup(row => row.MapID);
    }

    /// <summary>The cells of a map in the order of the table; nothing for an unknown map.</summary>
    public List<AllCubeData>? GetDataByMapId(int mapId) => _maps.Contains(mapId) ? [.. _maps[mapId].Select(Cell)] : null;

    public AllCubeData? GetCubeDataByLevelId(int levelId, int index) =>
        _maps[levelId].FirstOrDefault(row => row.Index == index) is { } row ? Cell(row) : null;

    public bool IsFindAllCubeDataByLeveID(int leveId) => _maps.Contains(leveId);

    public List<int> GetAllLevelID() => [.. _maps.Select(map => map.Key).Order()];

    public List<int> GetAllZoonValue() => [.. GetAllLevelID().Select(Zone).Distinct()];

    public List<int> GetZoonListByZoonValue(int zoonValue) => GetAllLevelID().FindAll(map => Zone(map) == zoonValue);

    public List<int> GetAllChapterValue(int zoonValue) => [.. GetZoonListByZoonValue(zoonValue).Select(Chapter).Distinct()];

    public List<int> GetChapterListByChapterValue(int zoonValue, int chapterValue) =>
        GetZoonListByZoonValue(zoonValue).FindAll(map => Chapter(map) == chapterValue);

    /// <summary>The rows of all other maps as text, numbered on from a row.</summary>
    public string GetOtherDataByLevelId(int levelId, int id) => string.Concat(ElementList.Where(row => row.MapID != levelId).Select(row =>
        $"{++id}@{row.Index}@{row.MapID}@{row.TerrainTypes}@{row.TerrainName}@{row.IsSelect}\n"));

    private static int Zone(int map) => map.AsText()[0] - '0';

    /// <summary>0 for a number that is too short to have one.</summary>
    private static int Chapter(int map) => map < 100 ? 0 : int.Parse(map.AsText().AsSpan(1, 2), CultureInfo.InvariantCulture);

    private static AllCubeData Cell(NDataRemainsTerrain row) => new()
    {
        ID = GetTerrainId(row.TerrainName, row.TerrainTypes),
        levelID = row.MapID,
        index = row.Index,
        terrainType = row.TerrainTypes,
        terrainName = row.TerrainName,
        isSelect = row.IsSelect,
    };
}
