namespace Client.Battle;

/// <summary>
/// A point of a track that was computed ahead: its start, a contact, a change of speed or its end.
/// Playing the track back needs nothing but these points.
/// </summary>
public struct NCrossPoint
{
    public ECrossPointType Type;

    /// <summary>The radius of the moving body.</summary>
    public FP Radius;

    /// <summary>Where the body's centre is put when it gets here.</summary>
    public TSVector2 Point;

    /// <summary>Where the body met the surface.</summary>
    public TSVector2 ActualPoint;

    /// <summary>Where the way to this point began.</summary>
    public TSVector2 LastPoint;

    /// <summary>How far from <see cref="LastPoint"/> the body gets here.</summary>
    public FP Distance;

    /// <summary>What was touched.</summary>
    public NActor? Owner;
    public TSVector2 NDir;

    /// <summary>The velocity with which the body goes on from here.</summary>
    public TSVector2 Velocity;

    /// <summary>The body goes on without friction.</summary>
    public bool Stiffing;

    /// <summary>Touches a boss where it is weak.</summary>
    public bool WeakPoint;

    /// <summary>The body's centre was heading for the surface, not only its edge.</summary>
    public bool MainCross;

    public NCrossPoint(TSVector2 vPoint, TSVector2 vVelocity)
    {
        Type = ECrossPointType.ECPT_Start;
        Point = vPoint;
        Velocity = vVelocity;
        MainCross = true;
    }

    /// <summary>An enemy is touched, and no obstacle.</summary>
    public readonly bool HitsFoe => Type == ECrossPointType.ECPT_Diff && Owner is { IsBarrier: false };

    /// <summary>Whether a step ends beyond a point. A body that stands exactly at the end of its track stays there.</summary>
    public static bool BeyondCrossPoint(TSVector2 vCurPos, TSVector2 vNextPos, in NCrossPoint pPoint)
    {
        // Squares give the same answers as lengths that were rounded down, without their roots.
        long at = pPoint.Distance.Raw * pPoint.Distance.Raw;
        long beyond = (pPoint.Distance.Raw + 1) * (pPoint.Distance.Raw + 1);
        if (Square(vNextPos - pPoint.LastPoint) < beyond)
            return false;
        if (pPoint.Type != ECrossPointType.ECPT_End)
            return true;

        long from = Square(vCurPos - pPoint.LastPoint);
        return from < at || from >= beyond;

        static long Square(TSVector2 way) => way.x.Raw * way.x.Raw + way.y.Raw * way.y.Raw;
    }
}
