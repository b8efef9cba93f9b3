namespace Client.Battle;

/// <summary>What buffs can change about a unit by adding to it.</summary>
public enum BattleAttribute
{
    PAttack,
    MAttack,
    PDefence,
    MDefence,
    PCrit,
    MCrit,
    PPenetration,
    MPenetration,
    PLeech,
    MLeech,
    Speed,
    StatusHit,
    StatusResistance,
    Count,
}
