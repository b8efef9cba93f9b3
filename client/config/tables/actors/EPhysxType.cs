/*
 * Gives the shape of a unit's body, a circle if unset.
 */
namespace Client.Config;

public enum EPhysxType
{
    EPT_Circle,
    EPT_Rect,
    EPT_Line,
}
