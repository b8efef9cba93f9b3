namespace Client.Features;

/// <summary>The experience at which a curve reaches a level.</summary>
public sealed partial class NSysWeaponRankSolution : NDataElement
{
    [Column("SOLUTION_TYPE")] public int SolutionType { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    [Column("EXP")] public int Exp { get; init; }
}
