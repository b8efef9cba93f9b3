namespace Client.Features;

/// <summary>A grade of a guild in the war.</summary>
public sealed partial class NSysGuildBattleGrades : NDataElement
{
    [Column("STEP")] public int step { get; init; }
    [Column("NEED_SCORE")] public int needScore { get; init; }
    [Column("REWARDS")] public List<NRewardItemData> GradesRewardList { get; init; } = [];
}

public sealed class NSysGuildBattleGradesList : NData<NSysGuildBattleGrades>
{
    /// <summary>The highest grade that a score reaches; null below the first.</summary>
    public NSysGuildBattleGrades? GetListByScore(int score) => ElementList.FindLast(row => row.needScore <= score);

    public int GetStepByScore(int score) => GetListByScore(score)?.step ?? 0;

    /// <param name="step">The place in the table, from 0.</param>
    public List<NRewardItemData> GetRewardsByGrade(int step) => ElementList[step].GradesRewardList;

    /// <param name="step">The place in the table, from 0.</param>
    public int GetNeedScoreByStep(int step) => ElementList[step].needScore;

    public int GetMaxStep() => ElementList.Count;
}
