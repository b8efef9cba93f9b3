/*
 * Finds maps by ID or by area and chapter. What goes by ID passes through GetRemainsLevelInfoById,
 * which logs an unknown ID and returns null. What goes by area scans ElementList and logs nothing.
 */
namespace Client.Features;

public sealed class NDataRemainsLevelList : NData<NDataRemainsLevel>
{
    public NDataRemainsLevel? GetRemainsLevelInfoById(int levelId)
    {
        if (this[levelId] is { } level)
            return level;

        Log.Error($"Can not get remainsLevel data by id:{levelId}");
        return null;
    }

    public string? GetRemainsLevelNameById(int levelId) => GetRemainsLevelInfoById(levelId)?.Name;

    /// <summary>How many chapters an area has.</summary>
    public int GetCountByAreaId(int areaId) => ElementList.Where(level => level.AREA == areaId).DistinctBy(level => level.Chapter).Count();

    /// <summary>
    /// A new list in the order of the table, empty when nothing matches.
    /// </summary>
    public List<NDataRemainsLevel> GetRemainsLevelByAreaIdChapterId(int areaId, int chapterId) =>
        ElementList.FindAll(level => level.AREA == areaId && level.Chapter == chapterId);

    /// <summary>The same for scripts.</summary>
    public System.Collections.IList GetRemainsLevelListByAreaIdChapterId(int areaId, int chapterId) =>
        GetRemainsLevelByAreaIdChapterId(areaId, chapterId);

    /// <summary>
    /// Hands out the row's own list, so changing it changes the table.
    /// </summary>
    public List<NRewardItemData> GetReaminsLevelFirstRewards(int levelId) => GetRemainsLevelInfoById(levelId)?.RewardFirst ?? [];
}
