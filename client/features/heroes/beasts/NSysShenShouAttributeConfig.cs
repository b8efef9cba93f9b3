namespace Client.Features;

/// <summary>An effect that a beast awakens with a star.</summary>
public sealed partial class NSysShenShouAttributeConfig : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("STAR")] public int Star { get; init; }
    [Column("TYPE")] public int Type { get; init; }

    /// <summary>Groups, each with its values.</summary>
    [Column("SUB_TYPE")] public int[][]? Sub_Type { get; init; }
    [Column("VALUE_1")] public FP[][]? Value_1 { get; init; }

    /// <summary>The positions that a bonus of place is for.</summary>
    [Column("LIMIT", Split = ";")] public int[]? Limit { get; init; }
}
