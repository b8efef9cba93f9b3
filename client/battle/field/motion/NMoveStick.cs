/*
 * Zeroes the velocity at an enemy, so the track computation finds no further contact ahead.
 */
namespace Client.Battle;

/// <summary>Stops at the first enemy, unless it starts inside it.</summary>
public sealed class NMoveStick : NMoveDynamic
{
    protected override TSVector2 TouchEnemy(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        var other = pCrossPoint.Owner!;
        // Owner keeps its launch place during the computation, so this tests the start, not the
        // contact.
        if (TSVector2.Distance(Owner.FieldPlace, other.FieldPlace) <= other.Radius)
            return Pass(vVelocity, ref pCrossPoint);

        if (pCrossPoint.MainCross)
            StopShort(vVelocity.Normalized, Radius + NConstValue.MaxE, ref pCrossPoint);
        pCrossPoint.Velocity = vVelocity = TSVector2.zero;
        return pCrossPoint.Point;
    }
}
