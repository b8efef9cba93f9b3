namespace Client.Battle;

/// <summary>What all buffs of a unit add up to in one pass. It lives on the stack: a buff may start further passes.</summary>
public struct BuffTotals
{
    public FP Damage;

    /// <summary>What armour has kept off.</summary>
    public FP POffDamage, MOffDamage;
    public FP Cure;

    /// <summary>Turns that the active skill's wait changes by.</summary>
    public FP SkillCD;

    /// <summary>Factors on the share of damage that the unit takes.</summary>
    public FP POff, MOff;

    /// <summary>Buffs that keep off all of it, begun less ended: no factor brings back what one of 0 has taken.</summary>
    public int PShields, MShields;
    public AttributeSet Attributes;
    public EBuffType BuffType;
    public ENumType NumType;

    public BuffTotals()
    {
        POff = MOff = 1;
    }
}
