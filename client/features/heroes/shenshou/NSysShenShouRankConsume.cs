namespace Client.Features;

/// <summary>The experience at which a beast reaches a level.</summary>
public sealed class NSysShenShouRankConsume : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    [Column("EXP")] public int Exp { get; init; }
}

public sealed class NSysShenShouRankConsumeList : NData<NSysShenShouRankConsume>;
