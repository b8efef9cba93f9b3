namespace Client.Battle;

/// <summary>Runs through enemies and hits them on entering and on leaving.</summary>
public sealed class NMoveIntersect : NMoveDynamic
{
    protected override TSVector2 TouchEnemy(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        vVelocity *= 1 - RatioSpeedFallOff;
        return Pass(vVelocity, ref pCrossPoint);
    }
}
