namespace Client.Config;

/// <summary>A hero's passive skill: the fight skills it adds at fixed moments of the battle.</summary>
public sealed partial class NPSkillInfo : NDataElement
{
    [Column] public string Effect { get; init; } = "";
    [Column] public string Audio { get; init; } = "";

    /// <summary>Fired with the hero's own skill on touching a friend.</summary>
    [Column("FSkill")] public int[]? FSkillIDs { get; init; }

    /// <summary>Fired with the hero's own skill at the end of a run.</summary>
    [Column("JSkill")] public int[]? JSkillIDs { get; init; }

    /// <summary>Fired when a phase begins.</summary>
    [Column("PBSkill")] public int[]? PBSkillIDs { get; init; }

    /// <summary>Fired when the hero dies.</summary>
    [Column("PDSkill")] public int[]? PDSkillIDs { get; init; }

    public void PreBake(PreBakeList needs)
    {
        needs.Add(Effect, Audio);
        needs.AddFSkills(FSkillIDs);
        needs.AddFSkills(JSkillIDs);
        needs.AddFSkills(PBSkillIDs);
        needs.AddFSkills(PDSkillIDs);
    }
}

public sealed class NPSkillInfoList : NData<NPSkillInfo>;
