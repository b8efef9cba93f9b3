/*
 * Tells apart bolts, buffs and rings as actions; zero means none.
 */
namespace Client.Config;

public enum EActionType
{
    EAT_None,
    EAT_Bolt,
    EAT_Buff,
    EAT_Ring,
}
