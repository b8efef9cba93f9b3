using System.Runtime.InteropServices;

namespace Client.Battle;

/// <summary>
/// A unit that is launched. The whole way is computed before anything moves, then played back step by step.
/// </summary>
public abstract partial class NMoveDynamic : NMove
{
    private readonly TrackTargets _targets = new();
    private readonly List<NCrossPoint> _track = [];
    private NCrossPoint[]? _crossPoints;

    /// <summary>The track as it stays, whatever is computed later.</summary>
    public NCrossPoint[] CrossPoints => _crossPoints ??= [.. _track];

    /// <summary>The track until the next one is computed, for those who only look at it.</summary>
    public ReadOnlySpan<NCrossPoint> Track => CollectionsMarshal.AsSpan(_track);

    /// <summary>The part of its speed that a hit takes.</summary>
    protected FP RatioSpeedFallOff => Info?.RatioSpeedFallOff ?? FP.Zero;

    private FP Friction => Info?.Friction ?? FP.Zero;

    /// <summary>Decides how a body goes on after a contact.</summary>
    /// <returns>Where it goes on from.</returns>
    public TSVector2 ModifyCrossPoint(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        var other = pCrossPoint.Owner!;
        if (other.Type == EActorType.EAT_Scene)
            return Reflect(ref vVelocity, ref pCrossPoint);

        return other.Type is EActorType.EAT_Prop or EActorType.EAT_Ring || other.ActorSide == Owner.ActorSide
            ? Pass(vVelocity, ref pCrossPoint)
            : TouchEnemy(ref vVelocity, ref pCrossPoint);
    }

    protected abstract TSVector2 TouchEnemy(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint);

    protected static TSVector2 Pass(TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        pCrossPoint.Velocity = vVelocity;
        return pCrossPoint.ActualPoint;
    }

    protected static TSVector2 Reflect(ref TSVector2 vVelocity, ref NCrossPoint pCrossPoint)
    {
        pCrossPoint.Velocity = vVelocity = NLine.ReflectDir(vVelocity, pCrossPoint.NDir);
        return pCrossPoint.Point;
    }

    /// <summary>Lets the contact happen earlier than the surface is reached.</summary>
    protected static void StopShort(TSVector2 vDir, FP distance, ref NCrossPoint pCrossPoint)
    {
        pCrossPoint.Point = pCrossPoint.ActualPoint - vDir * distance;
        pCrossPoint.Distance = TSMath.Max(FP.Zero, pCrossPoint.Distance - distance);
    }
}
