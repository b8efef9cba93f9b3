/*
 * Adds fight skills in groups to what every unit has; for loading, the groups are flattened into
 * one sequence, or null if there are none.
 */
namespace Client.Config;

/// <summary>A pick-up on the field.</summary>
public sealed partial class NPropInfo : NActorInfo
{
    [Column(Pieces = Pieces.Strict)] public int[][]? FSkillIDs { get; init; }

    public override PreBakeList PreBake()
    {
        var needs = base.PreBake();
        needs.AddFSkills(FSkillIDs?.SelectMany(group => group));
        return needs;
    }
}

public sealed class NPropInfoList : NData<NPropInfo>;
