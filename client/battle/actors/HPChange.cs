namespace Client.Battle;

/// <summary>A change of health on its way to a unit: negative for damage.</summary>
public readonly record struct HPChange(
    FP Amount, ENumType NumType = ENumType.ENT_Normal, EBuffType BuffType = EBuffType.EBT_None)
{
    /// <summary>What the target's armour kept off, physical and magical.</summary>
    public FP POffDamage { get; init; }
    public FP MOffDamage { get; init; }

    /// <summary>Struck a soft side of a boss.</summary>
    public bool Weak { get; init; }
}
