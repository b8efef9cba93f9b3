namespace Client.Features;

/// <summary>A difficulty of a trial or a level of an event. All of a list share the plays of the day.</summary>
public sealed record DifficultyData(NMapInfo mapInfo, int curDailyCount, int maxDailyCount, int levelType)
{
    /// <summary>The player level that it needs.</summary>
    public int RankLimit => levelType == (int)LevelType.ELTypeBecome ? mapInfo.Limit_Rank_Num : mapInfo.rankLimit;

    public bool HasPlays => maxDailyCount == NTrialLabelGroup.Unlimited || curDailyCount < maxDailyCount;
}
