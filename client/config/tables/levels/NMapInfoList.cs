/*
 * Finds levels by ID, by type, and by type with chapter. ID lookups go straight to the table,
 * while the others read two dictionaries that stay empty until CacheLastMpaInfo fills them, and go
 * stale if levels are added later. Lists keep table order, and unknown keys give null.
 */
namespace Client.Config;

/// <summary>All levels of all ladders.</summary>
public sealed class NMapInfoList : NData<NMapInfo>
{
    private const int KFactor = 10000;

    private readonly Dictionary<int, List<NMapInfo>> _byType = [];
    private readonly Dictionary<int, List<NMapInfo>> _byChapter = [];

    public NMapInfo? GetMapList(int levelId) => this[levelId];
    public NMapInfo? GetMapListByLevelId(int levelId) => this[levelId];

    /// <summary>
    /// Type 2 with chapter 3 gives 20003. Chapters must stay from 0 to 9999, or the keys of two
    /// types can meet.
    /// </summary>
    public static int GetTypeAndChapterHashCode(int levelType, int chapter) => levelType * KFactor + chapter;

    /// <summary>Sorts the levels by type and chapter, once all tables with levels have been added.</summary>
    public void CacheLastMpaInfo()
    {
        _byType.Clear();
        _byChapter.Clear();

        // Where rows share an ID, only the one that the ID lookup returns is listed.
        foreach (var map in ElementList.Where(map => this[map.ID] == map))
        {
            Add(_byType, map.type, map);
            if (HasChapters(map.type))
                Add(_byChapter, GetTypeAndChapterHashCode(map.type, map.chapter), map);
        }
    }

    /// <summary>The highest chapter of a type.</summary>
    public int GetMapChatperByType(int type) => GetMapListByType(type)?.Max(map => map.chapter) ?? 0;

    public List<NMapInfo>? GetMapListByType(int type) => _byType.GetValueOrDefault(type);

    /// <summary>
    /// Indexing needs no length check, since a list is created only when a level is about to go
    /// into it.
    /// </summary>
    public NMapInfo? GetFirstByType(int type) => GetMapListByType(type)?[0];

    public NMapInfo? GetLastByType(int type) => GetMapListByType(type)?[^1];

    public List<NMapInfo>? GetMapListByTypeAndChatper(int levelType, int chapter) =>
        _byChapter.GetValueOrDefault(GetTypeAndChapterHashCode(levelType, chapter));

    /// <summary>
    /// Hands out a copy, so that changes to it leave the cached list alone.
    /// </summary>
    public List<NMapInfo>? GetMapListByTypeAndChatper_ForLua(int levelType, int chapter) =>
        GetMapListByTypeAndChatper(levelType, chapter)?.ToList();

    /// <summary>
    /// Goes by level number, unlike GetLastByType, which takes the last in table order.
    /// </summary>
    public NMapInfo? GetLastMapByChapter(int type, int chapter) =>
        GetMapListByTypeAndChatper(type, chapter)?.MaxBy(map => map.level);

    /// <summary>The level before this one, which may end the chapter before.</summary>
    public NMapInfo? GetBeforeMapByLevelId(int levelId)
    {
        if (this[levelId] is not { } map)
            return null;

        // Level 1 of chapter 3 leads to the highest level of chapter 2; level 4 leads to level 3
        // of its own chapter. Null if there is none, as for types without chapters.
        return map.level == 1
            ? GetLastMapByChapter(map.type, map.chapter - 1)
            : GetMapListByTypeAndChatper(map.type, map.chapter)?.Find(other => other.level == map.level - 1);
    }

    public NMapInfo? RandomGetMap()
    {
        var maps = ElementList.FindAll(map => this[map.ID] == map);
        return maps.Count > 0 ? maps[Random.Shared.Next(maps.Count)] : null;
    }

    private static void Add(Dictionary<int, List<NMapInfo>> lists, int key, NMapInfo map)
    {
        if (!lists.TryGetValue(key, out var list))
            lists[key] = list = [];
        list.Add(map);
    }

    private static bool HasChapters(int type) => (LevelType)type
        is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare or LevelType.ELTYPEGUILDLEVEL;
}
