namespace Client.Config;

/// <summary>The numbers of a fourth skill at one of its levels.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysSkill4Config : NDataElement
{
    [Column("SKILL_ID")] public int SkillID { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    [Column("VALUE", Split = ";")] public FP[] Value { get; init; } = [];
}
