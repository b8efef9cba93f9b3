namespace Client.Features;

/// <summary>A grade of a guild in the war.</summary>
public sealed class NSysGuildBattleGrades : NDataElement
{
    [Column("STEP")] public int step { get; init; }
    [Column("NEED_SCORE")] public int needScore { get; init; }
    [Column("REWARDS")] public List<NRewardItemData> GradesRewardList { get; init; } = [];
}

public sealed class NSysGuildBattleGradesList : NData<NSysGuildBattleGrades>;
