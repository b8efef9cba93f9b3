/*
 * Names a battle's result; an unset value reads as EBR_Win.
 */
namespace Client.Battle;

public enum EBattleRes
{
    EBR_Win,
    EBR_Lose,
}
