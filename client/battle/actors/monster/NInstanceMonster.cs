namespace Client.Battle;

/// <summary>One monster as a phase places it.</summary>
public sealed record NInstanceMonster
{
    public required int ID { get; init; }
    public FP HPRatio { get; init; } = 1;
    public EMonsterType Type { get; init; }
    public ESizeType SizeType { get; init; } = ESizeType.EST_1;
    public FP Radius { get; init; }

    /// <summary>The direction it looks in, in degrees.</summary>
    public TSVector OrigQuat { get; init; }
    public TSVector2 Side { get; init; }
    public FP Scale { get; init; } = 1;
    public int SubWaitCount { get; init; }
    public SDefenceDrop? DefenceDrop { get; init; }
    public EAttributeType MonsterAttribute { get; init; }

    /// <summary>The monster at an index of a phase's lists; what a short list lacks keeps its usual value.</summary>
    public static NInstanceMonster Of(NSysPhaseInfo phase, int i, SDefenceDrop? drop) => new()
    {
        ID = phase.MonsterIDs![i],
        HPRatio = At(phase.MonsterHPRatios, i, 1),
        Type = At(phase.MonsterTypes, i, EMonsterType.EMT_Pawn),
        SizeType = At(phase.MonsterSizes, i, ESizeType.EST_1),
        Radius = At(phase.MonsterRadius, i, FP.Zero),
        OrigQuat = At(phase.MonsterDirs, i, new(0, 180, 0)),
        Side = At(phase.MonsterSides, i, TSVector2.zero),
        Scale = At(phase.MonsterScales, i, 1),
        SubWaitCount = At(phase.MonsterSubWaitCounts, i, 0),
        DefenceDrop = drop,
        MonsterAttribute = (EAttributeType)At(phase.MonsterAttributes, i, 0),
    };

    private static T At<T>(T[]? list, int i, T usual) => i < list?.Length ? list[i] : usual;
}
