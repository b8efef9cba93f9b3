namespace Client.Features;

/// <summary>Which of the boxes for a chapter's stars were opened.</summary>
public sealed class NDataStarAwardPackage : NDataPackage
{
    private const int kChapterFactor = 199999;

    private readonly Dictionary<int, List<ChapterStarAwardStatus>> m_cacheMap = [];

    public static int HashKey(int chapter, int levelType) => chapter * kChapterFactor + levelType;

    public void InitData(IEnumerable<ChapterStarAwardData> datas)
    {
        m_cacheMap.Clear();
        foreach (var data in datas)
            m_cacheMap[HashKey(data.Chapter, (int)data.LevelType)] = [.. data.Status];
    }

    /// <summary>A box was opened.</summary>
    public void ResetIsGetData(int chapter, int levelType, int awardType)
    {
        if (m_cacheMap.GetValueOrDefault(HashKey(chapter, levelType)) is not { } boxes)
            return;

        int place = boxes.FindIndex(box => (int)box.Type == awardType);
        if (place >= 0)
            boxes[place] = boxes[place].With(box => box.IsGet = true);
    }

    /// <summary>A chapter was played; its boxes are closed if nothing is known of them.</summary>
    public void UpdateChapterStarAward(int chapter, int levelType) => m_cacheMap.TryAdd(HashKey(chapter, levelType),
    [
        new() { Type = ChapterStarAwardType.FIRST_GRADE },
        new() { Type = ChapterStarAwardType.SECOND_GRADE },
        new() { Type = ChapterStarAwardType.THIRD_GRADE },
    ]);

    /// <summary>Whether a chapter has a box that can be opened now.</summary>
    public bool HasBox(int chapter, int levelType)
    {
        int stars = NGlobal.MGame.LevelDataPackageByType((LevelType)levelType)?.LevelCompleteStarCount(chapter) ?? 0;
        return Enum.GetValues<ChapterStarAwardType>().Any(grade => SetBtnState(chapter, levelType, (int)grade, stars) == EAwardStatus.CanGet);
    }

    /// <summary>Whether a box can be opened with so many stars. There may be no such box.</summary>
    public EAwardStatus SetBtnState(int chapter, int levelType, int awardType, int starCount)
    {
        if (NGlobal.SysChapterStarAward.GetSingleChapterStarAward(chapter, levelType, awardType) is not { } row || starCount < row.Star_Req)
            return EAwardStatus.NoComplete;

        var boxes = m_cacheMap.GetValueOrDefault(HashKey(chapter, levelType));
        return boxes?.Exists(box => (int)box.Type == awardType && box.IsGet) == true ? EAwardStatus.IsGet : EAwardStatus.CanGet;
    }
}
