/*
 * Tells which side a unit is on; an unset value reads as EAS_Attack, not EAS_None.
 */
namespace Client.Battle;

public enum EActorSide
{
    EAS_Attack,
    EAS_Defence,
    EAS_Neutral,
    EAS_None,
}
