/*
 * Describes who and what stands in one phase of a battle, as parallel arrays in which one index
 * means one monster, barrier, pick-up or ring. LoadData works on the values read from the columns:
 * it turns plain angles into rotations, fills in missing radii and sides, and makes sure that boss
 * phases have a health bar. With then derives a reduced phase from a finished one, without moving
 * any index.
 */
namespace Client.Config;

/// <summary>
/// A phase of a level. Each list of monsters, barriers, pick-ups or rings has one entry for each of their ids.
/// </summary>
[Keys("ID", "ELEMENT_NAME")]
public sealed partial class NSysPhaseInfo : NDataElement
{
    /// <summary>
    /// A half turn about the vertical axis, used where the table gives no angle.
    /// </summary>
    private static readonly TSVector TowardsHeroes = new(0, 180, 0);

    [Column("PHASE_TYPE")] public EPhaseType PhaseType { get; init; }

    /// <summary>Factor on the damage that the heroes take.</summary>
    [Column("DAMAGE_RATIO")] public FP DamageRatio { get; init; } = 1;

    [Column("MONSTER_POSITION")] public TSVector2[]? MonsterPositions { get; init; }
    /// <summary>
    /// Its length decides how long the arrays are that LoadData builds for monsters. With replaces
    /// it in the copy.
    /// </summary>
    [Column("MONSTER_ID", Split = ";")] public int[]? MonsterIDs { get; private set; }
    [Column("MONSTER_ATTRIBUTE", Split = ";")] public int[]? MonsterAttributes { get; init; }
    [Column("MONSTER_TYPE", Split = ";")] public EMonsterType[]? MonsterTypes { get; init; }

    /// <summary>Rotations in degrees.</summary>
    public TSVector[]? MonsterDirs { get; private set; }

    [Column("MONSTER_SIZE_TYPE", Split = ";")] public ESizeType[]? MonsterSizes { get; init; }

    /// <summary>How much sooner than usual each monster uses its skills.</summary>
    [Column("MONSTER_SUB_WAIT_COUNT", Split = ";")] public int[]? MonsterSubWaitCounts { get; init; }

    [Column("MONSTER_SCALE", Split = ";")] public FP[]? MonsterScales { get; init; }
    /// <summary>
    /// Zeros when the column is absent but there are monsters; the same goes for the sides.
    /// </summary>
    [Column("MONSTER_RADIUS", Split = ";")] public FP[]? MonsterRadius { get; private set; }
    [Column("MONSTER_SIDE")] public TSVector2[]? MonsterSides { get; private set; }
    [Column("MONSTER_HP_RATIO", Split = ";")] public FP[]? MonsterHPRatios { get; init; }

    /// <summary>How many health bars the boss has.</summary>
    [Column("BOSS_HP_COUNT")] public int BossHPCount { get; private set; } = 1;

    [Column("BARRIER_POSITION")] public TSVector2[]? BarrierPositions { get; init; }
    [Column("BARRIER_ID", Split = ";")] public int[]? BarrierIDs { get; init; }
    /// <summary>
    /// Null when there are no barrier IDs, and also when the number of angles doesn't match them.
    /// </summary>
    public TSVector[]? BarrierDirs { get; private set; }
    [Column("BARRIER_RADIUS", Split = ";")] public FP[]? BarrierRadius { get; private set; }
    [Column("BARRIER_SIDE")] public TSVector2[]? BarrierSides { get; private set; }

    /// <summary>Pick-ups, with the weight and the turn rule of their appearance.</summary>
    [Column("PROP_ID", Split = ";")] public int[]? PropIDs { get; init; }
    [Column("PROP_WEIGHT", Split = ";")] public FP[]? PropWeights { get; init; }
    [Column("PROP_TURN", Split = ";")] public int[]? PropTurns { get; init; }

    [Column("RING_ID", Split = ";")] public int[]? RingIDs { get; init; }
    [Column("RING_POSITION", Split = ";|")] public TSVector2[][]? RingPositions { get; init; }
    [Column("RING_WEIGHT", Split = ";")] public FP[]? RingWeights { get; init; }
    [Column("RING_TURN", Split = ";")] public int[]? RingTurns { get; init; }

    /// <summary>The walls.</summary>
    [Column("SCENE_ID", Split = ";")] public int[]? SceneIDs { get; init; }

    /// <summary>Passive skills for each hero, each monster and each wall.</summary>
    [Column("ATTACK_TALENT")] public int[][]? AttackTalents { get; init; }
    [Column("DEFENCE_TALENT")] public int[][]? DefenceTalents { get; init; }
    [Column("SCENE_TALENT")] public int[][]? SceneTalents { get; init; }

    /// <summary>
    /// Raw angles, which only LoadData reads; other code gets the rotations in MonsterDirs.
    /// </summary>
    [Column("MONSTER_DIR", Split = ";")] private FP[]? MonsterAngles { get; init; }
    [Column("BARRIER_DIR", Split = ";")] private FP[]? BarrierAngles { get; init; }

    /// <summary>
    /// Needs the column properties to be set already, since it derives from them and fills their
    /// gaps.
    /// </summary>
    public override void LoadData(NCSVElement element)
    {
        if (MonsterIDs is { Length: var monsters })
        {
            var angles = Turns(MonsterAngles);
            // Having no angles at all is allowed and not logged; only a wrong number of them is.
            if (angles != null && angles.Length != monsters)
                Log.Error($"Phase ID {ID} Monster count != Monster dir count");

            MonsterDirs = new TSVector[monsters];
            // Always gives one rotation per monster. With three monsters and the angles 90 and 45,
            // the third gets 180; surplus angles are dropped.
            for (var i = 0; i < monsters; i++)
                MonsterDirs[i] = i < angles?.Length ? angles[i] : TowardsHeroes;

            MonsterRadius ??= new FP[monsters];
            MonsterSides ??= new TSVector2[monsters];
        }

        if (BarrierIDs is { Length: var barriers })
        {
            // Stricter than for monsters: a wrong number of angles discards all rotations instead
            // of filling up the missing ones.
            BarrierDirs = Turns(BarrierAngles) ?? [.. Enumerable.Repeat(TowardsHeroes, barriers)];
            if (BarrierDirs.Length != barriers)
            {
                Log.Error("Barrier count != Barrier dir count");
                BarrierDirs = null;
            }

            BarrierRadius ??= new FP[barriers];
            BarrierSides ??= new TSVector2[barriers];
        }

        // The or belongs to the pattern, so the count is checked for both boss kinds alone; other
        // phases keep whatever the table says, even 0.
        if (BossHPCount < 1 && PhaseType is EPhaseType.EPT_BossWarmUp or EPhaseType.EPT_BossFinal)
        {
            Log.Error($"Phase ID {ID} BossHPCount <= 0");
            BossHPCount = 1;
        }
    }

    /// <summary>The phase with some of its monsters only; the others leave their places empty.</summary>
    public NSysPhaseInfo With(Func<int, bool> monsterStays)
    {
        // A shallow copy: apart from MonsterIDs, which is replaced next, its arrays are the same
        // objects as in this phase, so writing into one changes both.
        var phase = (NSysPhaseInfo)MemberwiseClone();
        // Removed monsters become EmptyActorID so that the other monster arrays still line up. If
        // only place 1 stays of 11, 12, 13, the result is empty, 12, empty. Null IDs become an
        // empty array.
        phase.MonsterIDs = [.. (MonsterIDs ?? []).Select((id, place) => monsterStays(place) ? id : NConstValue.EmptyActorID)];
        return phase;
    }

    /// <summary>
    /// Passes null through, which lets LoadData tell an absent column from a wrong count.
    /// </summary>
    private static TSVector[]? Turns(FP[]? angles) => angles?.Select(angle => new TSVector(0, angle, 0)).ToArray();
}

/// <summary>
/// Adds no lookups of its own to those of NData.
/// </summary>
public sealed class NSysPhaseInfoList : NData<NSysPhaseInfo>;
