/*
 * Tells how a monster uses its move positions; unset means EMPT_None.
 */
namespace Client.Config;

public enum EMovePosType
{
    EMPT_None,
    EMPT_Loop,
    EMPT_Order,
}
