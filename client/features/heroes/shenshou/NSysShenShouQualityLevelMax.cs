namespace Client.Features;

/// <summary>The highest level of a beast at a quality.</summary>
public sealed class NSysShenShouQualityLevelMax : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("LEVEL_MAX")] public int Level_Max { get; init; }
}

public sealed class NSysShenShouQualityLevelMaxList : NData<NSysShenShouQualityLevelMax>;
