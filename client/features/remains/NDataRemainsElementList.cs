using System.Globalization;

namespace Client.Features;

/// <summary>What stands on the cells of all maps.</summary>
public sealed class NDataRemainsElementList : NData<NDataRemainsElement>
{
    private ILookup<int, NDataRemainsElement> _maps = Enumerable.Empty<NDataRemainsElement>().ToLookup(row => row.MapID);

    /// <summary>The row in the table of things that a number within a kind stands for.</summary>
    public static int GetElementId(int elementIndex, int itemType) =>
        int.Parse($"2{itemType:00}{elementIndex:00000}", CultureInfo.InvariantCulture);

    public override void Load(string text)
    {
        base.Load(text);
        _maps = ElementList.ToLookup(row => row.MapID);
    }

    /// <summary>What a map holds, in the order of the table.</summary>
    public List<AllCubeEventData> GetDataByMapId(int mapId) => [.. _maps[mapId].Select(Cell)];

    public AllCubeEventData? GetCubeDataByLevelId(int levelId, int index) =>
        _maps[levelId].FirstOrDefault(row => row.Index == index) is { } row ? Cell(row) : null;

    public bool IsFindAllCubeEventDataByLeveID(int leveId) => _maps.Contains(leveId);

    /// <summary>A map's number for each run of its rows.</summary>
    public List<int> GetAllLevelID() => [.. ElementList.Where((row, i) => i == 0 || row.MapID != ElementList[i - 1].MapID).Select(row => row.MapID)];

    /// <summary>The rows of all other maps as text, numbered on from a row.</summary>
    public string GetOtherDataByLevelId(int levelId, int id) => string.Concat(ElementList.Where(row => row.MapID != levelId).Select(row =>
        $"{++id}@{row.Index}@{row.MapID}@{row.ItemTypes}@{row.ItemName}@{row.ElementID}@{row.IsSelect}\n"));

    private static AllCubeEventData Cell(NDataRemainsElement row) => new()
    {
        ID = GetElementId(row.ElementID, row.ItemTypes),
        levelId = row.MapID,
        index = row.Index,
        itemType = row.ItemTypes,
        elementName = row.ItemName,
        eventId = row.ElementID == 0 ? "" : row.ElementID.AsText(),
        isSelect = row.IsSelect,
    };
}
