namespace Client.Features;

/// <summary>A step of a line of buffs that a guild gives its members.</summary>
public sealed partial class NGuildBufferInfo : NPropertyElement
{
    /// <summary>The line.</summary>
    [Column("TYPE")] public int BufferType { get; init; }

    /// <summary>The guild level that opens it.</summary>
    [Column("OPEN_RANK")] public int OpenRank { get; init; }
    [Column("STEP")] public int Step { get; init; }
    [Column("NEED_PERCENT")] public int NeedPecent { get; init; }
    [Column("NEED_PLAYER_LEVEL")] public int NeedPlayerLevel { get; init; }

    /// <summary>What it adds, for scripts, which ask the step itself.</summary>
    public FP Blood => Propertys.Blood;
    public FP PhysicalAttack => Propertys.PhysicalAttack;
    public FP MagicAttack => Propertys.MagicAttack;
    public FP PhysicalDefence => Propertys.PhysicalDefence;
    public FP MagicDefence => Propertys.MagicDefence;
    public FP PhysicalCritical => Propertys.PhysicalCritical;
    public FP MagicCritical => Propertys.MagicCritical;
    public FP PhysicalPenetrate => Propertys.PhysicalPenetrate;
    public FP MagicPenetrate => Propertys.MagicPenetrate;
    public FP PhysicalStealLife => Propertys.PhysicalStealLife;
    public FP MagicStealLife => Propertys.MagicStealLife;
    public FP Speed => Propertys.Speed;
    public FP RecverBlood => Propertys.RecverBlood;
    public FP RecoverAnger => Propertys.RecoverAnger;
    public FP PhysicalOff => Propertys.PhysicalOff;
    public FP MagicOff => Propertys.MagicOff;

    public void GetValidProperty(List<int> typeList, List<FP> valueList) => Propertys.GetValidProperty(typeList, valueList);
}
