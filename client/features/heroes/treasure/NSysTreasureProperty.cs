/*
 * Holds the strengths that one level of a treasure or part adds, and turns them into lines of
 * text. Values puts the columns into one fixed order, and Lines goes by the index in it, both for
 * the sum over several levels and for the name from GainName. Levels with Blood 100 and 150 thus
 * give one line ending in +250.0, and strengths whose sum is zero or less give none.
 */
namespace Client.Features;

/// <summary>What a treasure of a level adds to some heroes.</summary>
[Keys("ID", "")]
public sealed partial class NSysTreasureProperty : NDataElement
{
    /// <summary>
    /// The length of Values: Blood and fifteen FP columns. A new column has to be counted here and
    /// put into Values, where its place matters: Lines stops before index 14, which leaves out
    /// Physical_Off and Magic_Off.
    /// </summary>
    public const int Kinds = 16;

    /// <summary>The last kinds work without a word about them.</summary>
    private const int KindsToTell = 14;

    /// <summary>The types of the rows of parts, and of whole treasures.</summary>
    public const int OfPart = 0, OfTreasure = 1;

    [Column("ITEM_ID")] public int ItemID { get; init; }
    [Column("LEVEL")] public int Level { get; init; }
    /// <summary>
    /// Compared with a hero's career, not with its actor id; EveryHero among them takes in all
    /// heroes.
    /// </summary>
    [Column("EFFECT_ACTOR_ID")] public int[]? EffectActorID { get; init; }

    /// <summary>
    /// Part of the row's key, next to item and level: GainOf tries OfPart first, then OfTreasure.
    /// </summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("BLOOD")] public int Blood { get; init; }
    [Column("PHYSICAL_ATTACK")] public FP PhysicalAttack { get; init; }
    [Column("MAGIC_ATTACK")] public FP MagicAttack { get; init; }
    [Column("PHYSICAL_DEFENCE")] public FP PhysicalDefence { get; init; }
    [Column("MAGIC_DEFENCE")] public FP MagicDefence { get; init; }
    [Column("PHYSICAL_CRITICAL")] public FP PhysicalCritical { get; init; }
    [Column("MAGIC_CRITICAL")] public FP MagicCritical { get; init; }
    [Column("PHYSICAL_PENETRATE")] public FP PhysicalPenetrate { get; init; }
    [Column("MAGIC_PENETRATE")] public FP MagicPenetrate { get; init; }
    [Column("PHYSICAL_STEAL_LIFE")] public FP PhysicalStealLife { get; init; }
    [Column("MAGIC_STEAL_LIFE")] public FP MagicStealLife { get; init; }
    [Column("SPEED")] public FP Speed { get; init; }
    [Column("RECOVER_BLOOD")] public FP RecoverBlood { get; init; }
    [Column("RECOVER_ANGER")] public FP RecoverAnger { get; init; }
    [Column("PHYSICAL_OFF")] public FP Physical_Off { get; init; }
    [Column("MAGIC_OFF")] public FP Magic_Off { get; init; }

    /// <summary>All strengths in their order.</summary>
    public IReadOnlyList<float> Values => field ??=
    [
        Blood, .. new[]
        {
            PhysicalAttack, MagicAttack, PhysicalDefence, MagicDefence, PhysicalCritical, MagicCritical, PhysicalPenetrate, MagicPenetrate,
            PhysicalStealLife, MagicStealLife, Speed, RecoverBlood, RecoverAnger, Physical_Off, Magic_Off,
        }.Select(static value => value.AsFloat()),
    ];

    /// <summary>What it gives in words, a line for each strength.</summary>
    public IEnumerable<string> Lines() => Lines([this]);

    /// <summary>What some levels give together.</summary>
    public static IEnumerable<string> Lines(IReadOnlyCollection<NSysTreasureProperty> levels) =>
        from kind in Enumerable.Range(0, KindsToTell)
        let value = levels.Sum(level => level.Values[kind])
        where value > 0
        select FormattableString.Invariant($"{NDataTreasurePackage.GainName(kind)} +{value:0.0}");
}
