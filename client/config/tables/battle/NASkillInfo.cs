namespace Client.Config;

/// <summary>A hero's active skill: the fight skills of each of its states, and the hints drawn while it is aimed.</summary>
public sealed partial class NASkillInfo : NDataElement
{
    private static readonly Color Red = new(255, 0, 0);

    [Column] public int[]? StateStand { get; init; }
    [Column] public int[]? StateFirstAttack { get; init; }
    [Column] public int[]? StateAttack { get; init; }
    [Column] public int[]? StateStop { get; init; }

    [Column("StandType", Split = ";")] public EHintType[]? StandTypes { get; init; }
    [Column("FirstAttackType", Split = ";")] public EHintType[]? FirstAttackTypes { get; init; }
    [Column("StopType", Split = ";")] public EHintType[]? StopTypes { get; init; }
    [Column("RangeType", Split = ";")] public EHintType[]? RangeTypes { get; init; }

    /// <summary>The texts of each hint, in the order of the hint types.</summary>
    [Column("StandPara")] public string[][]? StandParams { get; init; }
    [Column("FirstAttackPara")] public string[][]? FirstAttackParams { get; init; }
    [Column("StopPara")] public string[][]? StopParams { get; init; }
    [Column("RangePara")] public string[][]? RangeParams { get; init; }

    [Column("StandColor")] public Color[]? StandColors { get; init; }
    [Column("FirstAttackColor")] public Color[]? FirstAttackColors { get; init; }
    [Column("StopColor")] public Color[]? StopColors { get; init; }
    [Column] public Color RangeColor { get; init; } = Red;
    [Column] public Color LineColor { get; init; } = Red;

    /// <summary>Effects by moment: "OnBorn:name;OnLive:name".</summary>
    [Column] public string Effect { get; init; } = "";

    /// <summary>Sounds by moment, each moment with one name or several between commas.</summary>
    [Column] public string Audio { get; init; } = "";

    public void PreBake(PreBakeList needs)
    {
        needs.Add(Effect, Audio);
        needs.AddFSkills(StateStand);
        needs.AddFSkills(StateFirstAttack);
        needs.AddFSkills(StateAttack);
        needs.AddFSkills(StateStop);
    }
}

public sealed class NASkillInfoList : NData<NASkillInfo>;
