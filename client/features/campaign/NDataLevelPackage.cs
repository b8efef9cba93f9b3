namespace Client.Features;

/// <summary>How far the player has come on one of the campaign's ladders; this one is the ordinary ladder.</summary>
public class NDataLevelPackage : NDataPackage
{
    private readonly Dictionary<int, LevelData> m_levelMap = [];
    private readonly HashSet<int> m_level3StarMap = [];

    public virtual int levelType => (int)LevelType.ELTypeOrdinary;

    /// <summary>The level that the last new record was the first of; -1 for none.</summary>
    public int lastaddLevelId { get; set; } = -1;

    public TempLevelData oldLevel { get; set; } = new();

    private List<NMapInfo> Ladder => NGlobal.MapInfoList.GetMapListByType(levelType) ?? [];

    public override void SetData(object? pData)
    {
        m_levelMap.Clear();
        foreach (var level in ((LevelDataResponse)pData!).MapData)
            m_levelMap[level.LevelId] = level;
        base.SetData(pData);
    }

    public override void RequestData() => NRequest.RequestMapData((LevelType)levelType);

    public LevelData? GetLevelData(int levelId) => m_pData is null ? null : m_levelMap.GetValueOrDefault(levelId);

    public bool LevelIsComplete(int levelId) => GetLevelData(levelId) is { Star: > 0 };

    public int LevelCompleteCount() => m_levelMap.Values.Count(level => level.Star > 0);

    /// <summary>The stars that count for a chapter's boxes: those of its great fights.</summary>
    public int LevelCompleteStarCount(int chapter) => m_levelMap.Values
        .Where(level => NGlobal.MapInfoList[level.LevelId] is { } map && map.chapter == chapter && map.BossType == (int)BossType.BT_FIERCE)
        .Sum(level => level.Star);

    /// <summary>The level after the last one that was won.</summary>
    public int GetCurLevelId()
    {
        var ladder = Ladder;
        if (ladder.Count == 0)
            return -1;

        int next = ladder.FindLastIndex(map => LevelIsComplete(map.ID)) + 1;
        return ladder[Math.Min(next, ladder.Count - 1)].ID;
    }

    /// <summary>Whether the player has come to a chapter.</summary>
    public virtual bool IsChapterFinish(int chapter) =>
        HasReached(chapter) || GetCurLevelId() == NGlobal.MapInfoList.GetLastByType(levelType)?.ID;

    public void ReplaceLevelData(LevelData? data)
    {
        if (m_pData is null || data is not { HasLevelId: true })
            return;

        oldLevel.levelid = data.LevelId;
        oldLevel.starcount = m_levelMap.GetValueOrDefault(data.LevelId)?.Star ?? 0;
        lastaddLevelId = m_levelMap.ContainsKey(data.LevelId) ? -1 : data.LevelId;
        m_levelMap[data.LevelId] = data;
    }

    public void InitLevel3StarData(Level3StarData startData)
    {
        m_level3StarMap.Clear();
        m_level3StarMap.UnionWith(startData.LevelId);
    }

    public void AddLevel3Star(int levelId) => m_level3StarMap.Add(levelId);

    public bool IsLevel3Star(int levelId) => m_level3StarMap.Contains(levelId);

    /// <summary>The ordinary ladder leads the others: a chapter opens there when the player has left it here.</summary>
    protected bool HasReachedBehindOrdinary(int chapter) =>
        NGlobal.MGame.LevelInfoPackage.IsChapterFinish(chapter + 1) && HasReached(chapter);

    private bool HasReached(int chapter) => NGlobal.MapInfoList[GetCurLevelId()]?.chapter >= chapter;
}
