namespace Client.Config;

/// <summary>A monster in battle; its strength is in the row of <see cref="NSysMonster"/> with the same id.</summary>
public sealed partial class NMonsterInfo : NActorInfo
{
    [Column("Reborn_SkllID", Pieces = Pieces.Strict)] public int[]? RebornSkillIDs { get; init; }

    /// <summary>Its skills in groups that wait together; waits and icons have one entry for each group.</summary>
    [Column(Pieces = Pieces.Strict)] public int[][]? FSkillIDs { get; init; }
    [Column(Split = ";", Pieces = Pieces.Strict)] public FP[]? FSkillCDs { get; init; }
    [Column(Split = ";", Pieces = Pieces.Strict)] public string[]? FSkillIcons { get; init; }

    /// <summary>Skills used once its health falls to a share.</summary>
    [Column] public FP[]? HPPercent { get; init; }
    [Column] public int[]? HPPercentSkillIDs { get; init; }

    /// <summary>Skills used once it has been hit that often.</summary>
    [Column] public int[]? HitCount { get; init; }
    [Column] public int[]? HitCountSkillIDs { get; init; }

    [Column] public EMovePosType MovePosType { get; init; }
    [Column] public TSVector2[]? MovePositions { get; init; }

    /// <summary>Skills used on entering the field.</summary>
    [Column] public int[]? BattlecrySkillIDs { get; init; }

    public override PreBakeList PreBake()
    {
        var needs = base.PreBake();
        needs.AddFSkills(FSkillIDs?.SelectMany(group => group));
        needs.AddFSkills(HPPercentSkillIDs);
        needs.AddFSkills(HitCountSkillIDs);
        needs.AddFSkills(BattlecrySkillIDs);
        return needs;
    }
}

public sealed class NMonsterInfoList : NData<NMonsterInfo>;
