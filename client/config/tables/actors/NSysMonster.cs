/*
 * Holds one monster's strength in pairs of a start value and a growth, together with its gold odds
 * and its cap on damage. LoadData turns the cap from millions into plain damage. Clone then lets a
 * row take over another's strength, cap included, while it keeps its own identity. That is why the
 * strength has private setters and not init: it can still change after the row is built.
 */
namespace Client.Config;

/// <summary>The strength of a monster: each value at its first level, and what grows with every further one.</summary>
[Keys("ID", "NAME")]
public sealed partial class NSysMonster : NDataElement
{
    [Column("DEFAULT_BLOOD")] public FP HPDefault { get; private set; }
    [Column("BLOOD_GROWTH")] public FP HPGrowth { get; private set; }
    [Column("DEFAULT_PHYSICAL_ATTACK")] public FP PAttackDefault { get; private set; }
    [Column("PHYSICAL_ATTACK_GROWTH")] public FP PAttackGrowth { get; private set; }
    [Column("DEFAULT_MAGIC_ATTACK")] public FP MAttackDefault { get; private set; }
    [Column("MAGIC_ATTACK_GROWTH")] public FP MAttackGrowth { get; private set; }
    [Column("DEFAULT_PHYSICAL_DEFENCE")] public FP PDefenceDefault { get; private set; }
    [Column("PHYSICAL_DEFENCE_GROWTH")] public FP PDefenceGrowth { get; private set; }
    [Column("DEFAULT_MAGIC_DEFENCE")] public FP MDefenceDefault { get; private set; }
    [Column("MAGIC_DEFENCE_GROWTH")] public FP MDefenceGrowth { get; private set; }
    [Column("DEFAULT_PHYSICAL_CRITICAL")] public FP PCritDefault { get; private set; }
    [Column("PHYSICAL_CRITICAL_GROWTH")] public FP PCritGrowth { get; private set; }
    [Column("DEFAULT_MAGIC_CRITICAL")] public FP MCritDefault { get; private set; }
    [Column("MAGIC_CRITICAL_GROWTH")] public FP MCritGrowth { get; private set; }
    [Column("DEFAULT_PHYSICAL_PENETRATE")] public FP PPenetrationDefault { get; private set; }
    [Column("PHYSICAL_PENETRATE_GROWTH")] public FP PPenetrationGrowth { get; private set; }
    [Column("DEFAULT_MAGIC_PENETRATE")] public FP MPenetrationDefault { get; private set; }
    [Column("MAGIC_PENETRATE_GROWTH")] public FP MPenetrationGrowth { get; private set; }
    [Column("DEFAULT_PHYSICAL_STEAL_LIFE")] public FP PLeechDefault { get; private set; }
    [Column("PHYSICAL_STEAL_LIFE_GROWTH")] public FP PLeechGrowth { get; private set; }
    [Column("DEFAULT_MAGIC_STEAL_LIFE")] public FP MLeechDefault { get; private set; }
    [Column("MAGIC_STEAL_LIFE_GROWTH")] public FP MLeechGrowth { get; private set; }

    /// <summary>
    /// Init only, so Clone can't carry it over: a monster with borrowed strength keeps its own
    /// value.
    /// </summary>
    [Column("GOLD_PROB")] public int GoldProb { get; init; }

    /// <summary>The most damage of one hit; the table gives it in millions.</summary>
    [Column("MAX_DAMAGE")] public FP MaxDamage { get; private set; }

    /// <summary>
    /// Worked out from the row's own ID at each read, so it stays the same after Clone.
    /// </summary>
    public string Name => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 1) + ID);

    public override void LoadData(NCSVElement element)
    {
        // A cap of 3 in the table becomes 3,000,000, while zero or less stays as it is. The value
        // is changed in place, so a second call on the same row would multiply it again.
        if (MaxDamage > 0)
            MaxDamage *= 1_000_000;
    }

    /// <summary>Takes the strength of another monster, for what that one summons.</summary>
    public void Clone(NSysMonster clone)
    {
        // Overwrites this row itself, so whoever already holds it sees the new strength too. The
        // values are listed one by one: a new strength column must be added here as well, or the
        // row keeps its old value for it.
        HPDefault = clone.HPDefault;
        HPGrowth = clone.HPGrowth;
        PAttackDefault = clone.PAttackDefault;
        PAttackGrowth = clone.PAttackGrowth;
        MAttackDefault = clone.MAttackDefault;
        MAttackGrowth = clone.MAttackGrowth;
        PDefenceDefault = clone.PDefenceDefault;
        PDefenceGrowth = clone.PDefenceGrowth;
        MDefenceDefault = clone.MDefenceDefault;
        MDefenceGrowth = clone.MDefenceGrowth;
        PCritDefault = clone.PCritDefault;
        PCritGrowth = clone.PCritGrowth;
        MCritDefault = clone.MCritDefault;
        MCritGrowth = clone.MCritGrowth;
        PPenetrationDefault = clone.PPenetrationDefault;
        PPenetrationGrowth = clone.PPenetrationGrowth;
        MPenetrationDefault = clone.MPenetrationDefault;
        MPenetrationGrowth = clone.MPenetrationGrowth;
        PLeechDefault = clone.PLeechDefault;
        PLeechGrowth = clone.PLeechGrowth;
        MLeechDefault = clone.MLeechDefault;
        MLeechGrowth = clone.MLeechGrowth;
        // Comes over as it stands in the other row, so that row must have been through LoadData
        // first; a cap of 2 then arrives as 2,000,000 and isn't multiplied again here.
        MaxDamage = clone.MaxDamage;
    }
}

public sealed class NSysMonsterList : NData<NSysMonster>;
