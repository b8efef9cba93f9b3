/*
 * Takes the speed loss before the direction test, so a body already heading along the normal, or
 * left without speed, passes slower without reflecting.
 */
namespace Client.Battle;

/// <summary>Bounces off enemies.</summary>
public sealed class NMoveBounce : NMoveDynamic
{
    protected override TSVector2 TouchEnemy(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        vVelocity *= 1 - RatioSpeedFallOff;
        if (TSVector2.Dot(vVelocity, pCrossPoint.NDir) >= FP.Zero)
            return Pass(vVelocity, ref pCrossPoint);

        StopShort(vVelocity.Normalized, Radius, ref pCrossPoint);
        return Reflect(ref vVelocity, ref pCrossPoint);
    }
}
