/*
 * Adds to an actor's row the skills, waits and strength of a summoned unit. The strength comes in
 * pairs of a start value and a growth, named like those of NSysMonster. PreBake passes the skills
 * on to be prepared along with what the base actor needs.
 */
namespace Client.Config;

/// <summary>A unit that a ring summons, with its skills and strength.</summary>
public sealed partial class NSummonInfo : NActorInfo
{
    /// <summary>Its skills in groups that wait together, with one wait for each group.</summary>
    [Column(Pieces = Pieces.Strict)] public int[][]? FSkillIDs { get; init; }
    /// <summary>
    /// Goes by the place of a group in FSkillIDs: the second wait belongs to the second group, so
    /// both columns must keep the same order and length.
    /// </summary>
    [Column(Split = ";", Pieces = Pieces.Strict)] public FP[]? FSkillCDs { get; init; }
    /// <summary>
    /// Starts at 1, since an unset FP would be zero.
    /// </summary>
    [Column] public FP Scale { get; init; } = 1;

    [Column] public FP HPDefault { get; init; }
    [Column] public FP HPGrowth { get; init; }
    [Column] public FP PAttackDefault { get; init; }
    [Column] public FP PAttackGrowth { get; init; }
    [Column] public FP MAttackDefault { get; init; }
    [Column] public FP MAttackGrowth { get; init; }
    [Column] public FP PDefenceDefault { get; init; }
    [Column] public FP PDefenceGrowth { get; init; }
    [Column] public FP MDefenceDefault { get; init; }
    [Column] public FP MDefenceGrowth { get; init; }
    [Column] public FP PCritDefault { get; init; }
    [Column] public FP PCritGrowth { get; init; }
    [Column] public FP MCritDefault { get; init; }
    [Column] public FP MCritGrowth { get; init; }
    [Column] public FP PPenetrationDefault { get; init; }
    [Column] public FP PPenetrationGrowth { get; init; }
    [Column] public FP MPenetrationDefault { get; init; }
    [Column] public FP MPenetrationGrowth { get; init; }
    [Column] public FP PLeechDefault { get; init; }
    [Column] public FP PLeechGrowth { get; init; }
    [Column] public FP MLeechDefault { get; init; }
    [Column] public FP MLeechGrowth { get; init; }

    [Column] public int GoldProb { get; init; }
    [Column] public int[]? Talents { get; init; }
    [Column] public int SubWaitCount { get; init; }

    public override PreBakeList PreBake()
    {
        // Starts from the base's list, as a new one would lose what the actor itself needs.
        var needs = base.PreBake();
        // Flattens the groups, so [[1, 2], [3]] goes in as 1, 2, 3; without any groups, AddFSkills
        // gets null.
        needs.AddFSkills(FSkillIDs?.SelectMany(group => group));
        return needs;
    }
}

public sealed class NSummonInfoList : NData<NSummonInfo>;
