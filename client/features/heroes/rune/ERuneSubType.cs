namespace Client.Features;

/// <summary>What a rune strengthens.</summary>
public enum ERuneSubType
{
    PhysicalAttack = 1,
    PhysicalCrit,
    PhysicalDefence,
    MagicAttack,
    MagicCrit,
    MagicDefence,
    Blood,
}
