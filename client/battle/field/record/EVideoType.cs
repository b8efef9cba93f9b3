/*
 * Tells NVideo whether a battle is recorded, replayed or neither.
 */
namespace Client.Battle;

public enum EVideoType
{
    EVT_None,
    EVT_Record,
    EVT_Play,
}
