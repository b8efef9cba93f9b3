namespace Client.Features;

/// <summary>What a rune gives at a level, and the experience that reaches it. Its id is the rune's item.</summary>
[Keys("SYS_ITEM_ID", "")]
public sealed partial class OneRankRuneInfo : NDataElement
{
    [Column("RANK")] public int Rank { get; init; } = -1;
    [Column("EXP")] public int Exp { get; init; } = -1;
    [Column("BLOOD")] public FP Blood { get; init; } = -1;
    [Column("PHYSICS_ATTACK")] public FP PhysicsAttack { get; init; } = -1;
    [Column("MAGIC_ATTACK")] public FP MagicAttack { get; init; } = -1;
    [Column("PHYSICS_CRIT")] public FP PhysicsCrit { get; init; } = -1;
    [Column("MAGIC_CRIT")] public FP MagicCrit { get; init; } = -1;
    [Column("PHYSICS_DEFEND")] public FP PhysicsDefend { get; init; } = 1;
    [Column("MAGIC_DEFEND")] public FP MagicDefend { get; init; } = -1;

    /// <summary>The experience that comes back when the rune is replaced.</summary>
    [Column("RETURN_EXP")] public int ReturnExp { get; init; } = -1;
    [Column("GROW_UP")] public FP GrowUpValue { get; init; } = -1;
}
