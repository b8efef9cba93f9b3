namespace Client.Features;

/// <summary>What raising a skill to a level costs.</summary>
[Keys("RANK", "RANK")]
public sealed partial class NSkillRankInfo : NDataElement
{
    public int RankId { get => ID; set => ID = value; }
    [Column("GOLD")] public int Gold { get; init; }
}

public sealed class NSkillRankInfoList : NData<NSkillRankInfo>;
