/*
 * Tells units apart by kind; a row that gives none stays EAT_None, 0.
 */
namespace Client.Config;

public enum EActorType
{
    EAT_None,
    EAT_Hero,
    EAT_Monster,
    EAT_Scene,
    EAT_Prop,
    EAT_Bolt,
    EAT_Ring,
    EAT_Summon,
    EAT_Empty,
    EAT_ShenShou,
}
