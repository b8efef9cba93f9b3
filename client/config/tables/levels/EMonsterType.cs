/*
 * Kinds of monster, given for each place of a phase by NSysPhaseInfo.MonsterTypes.
 */
namespace Client.Config;

public enum EMonsterType
{
    EMT_None,
    EMT_Pawn,
    EMT_Guard,
    EMT_Boss,
    EMT_Summon,
    EMT_Barrier,
}
