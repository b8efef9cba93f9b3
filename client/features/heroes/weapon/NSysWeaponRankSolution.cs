namespace Client.Features;

/// <summary>The experience at which a curve reaches a level.</summary>
public sealed partial class NSysWeaponRankSolution : NDataElement
{
    [Column("SOLUTION_TYPE")] public int SolutionType { get; set; }
    [Column("RANK")] public int Rank { get; set; }
    [Column("EXP")] public int Exp { get; set; }
}
