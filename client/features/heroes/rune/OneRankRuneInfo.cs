namespace Client.Features;

/// <summary>What a rune gives at a level, and the experience that reaches it. Its id is the rune's item.</summary>
[Keys("SYS_ITEM_ID", "")]
public sealed partial class OneRankRuneInfo : NDataElement
{
    [Column("RANK")] public int Rank { get; set; } = -1;
    [Column("EXP")] public int Exp { get; set; } = -1;
    [Column("BLOOD")] public FP Blood { get; set; } = -1;
    [Column("PHYSICS_ATTACK")] public FP PhysicsAttack { get; set; } = -1;
    [Column("MAGIC_ATTACK")] public FP MagicAttack { get; set; } = -1;
    [Column("PHYSICS_CRIT")] public FP PhysicsCrit { get; set; } = -1;
    [Column("MAGIC_CRIT")] public FP MagicCrit { get; set; } = -1;
    [Column("PHYSICS_DEFEND")] public FP PhysicsDefend { get; set; } = 1;
    [Column("MAGIC_DEFEND")] public FP MagicDefend { get; set; } = -1;

    /// <summary>The experience that comes back when the rune is replaced.</summary>
    [Column("RETURN_EXP")] public int ReturnExp { get; set; } = -1;
    [Column("GROW_UP")] public FP GrowUpValue { get; set; } = -1;
}
