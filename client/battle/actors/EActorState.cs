/*
 * Names the states of a unit; EAS_None comes first, so an unset state reads as none, unlike in
 * EActorSide.
 */
namespace Client.Battle;

public enum EActorState
{
    EAS_None,
    EAS_Born,
    EAS_Idle,
    EAS_Aim,
    EAS_Run,
    EAS_Hit,
    EAS_FSkill,
    EAS_ASkill,
    EAS_PSkill,
    EAS_FirstAttack,
    EAS_Scene,
    EAS_Stand,
    EAS_Sleep,
    EAS_Dead,
    EAS_FalseDead,
    EAS_RebornSkill,
    EAS_Frozen,
    EAS_ShenShouSpawn,
    EAS_ShenShouEscape,
    EAS_ShenShouAttack,
}
