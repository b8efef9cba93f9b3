/*
 * Finds where a moving body's line meets a circle. CrossPoint drops distant lines, asks
 * CrossPointWithRay about the centre's ray and, where allowed, lets MeetSideRays pick the nearest
 * hit among the side rays. These measure from Center, so Refresh must follow a move of the node,
 * while CrossTangent works on its arguments alone.
 */
namespace Client.Battle;

public sealed class NPhysxCircle : NPhysx
{
    public FP Radius { get; set; }

    public override EPhysxType Type => EPhysxType.EPT_Circle;

    public override FP Distance(TSVector2 vPoint) => TSVector2.Distance(Center, vPoint);

    /// <summary>One of the four main directions: bodies leave a circle as they leave a square.</summary>
    public override TSVector2 GetNrm(TSVector2 vCrossPoint)
    {
        // The diagonals split the plane into quarters, and each diagonal belongs to just one: (1,
        // 1) gets (1, 0), but (-1, 1) gets (0, 1). The centre itself has no direction and gives
        // zero.
        var v = vCrossPoint - Center;
        if (v.y > v.x && v.y >= -v.x)
            return new(0, 1);
        if (v.y < -v.x && v.y >= v.x)
            return new(-1, 0);
        if (v.y < v.x && v.y <= -v.x)
            return new(0, -1);
        return v == TSVector2.zero ? v : new(1, 0);
    }

    public override bool CrossPoint(in NCircle pCircle, ref NCrossPoint pCrossPoint, bool bWidth, bool bSimple, bool bLines)
    {
        // Most bodies pass by at a distance.
        if (pCircle.Line.Distance(Center) > (bWidth ? Radius + pCircle.Radius : Radius))
            return false;

        var kind = CrossPointWithRay(pCircle.Line, out var distance, out var point);
        bool hit = pCrossPoint.MainCross = kind == ERayCircleType.ERCT_Intersect;
        // A body on the rim that heads outwards skips its side rays, or they could touch the
        // circle it is just leaving.
        if (bWidth && kind != ERayCircleType.ERCT_Out && (!hit || bLines))
            hit |= MeetSideRays(pCircle, ref distance, ref point);
        if (!hit)
            return false;

        pCrossPoint.Point = pCrossPoint.ActualPoint = point;
        pCrossPoint.Owner = Actor;
        pCrossPoint.Distance = distance;
        pCrossPoint.Radius = pCircle.Radius;
        pCrossPoint.NDir = GetNrm(point);
        return true;
    }

    /// <summary>Takes a body back from where its centre's ray meets a circle to where the two only touch.</summary>
    /// <param name="vDir">Back along its way.</param>
    /// <param name="fDistance">How far it comes, which is less by that.</param>
    public static TSVector2 CrossTangent(FP fRadius1, FP fRadius2, TSVector2 vCircleCenter, TSVector2 vCrossPoint, TSVector2 vDir, ref FP fDistance)
    {
        // Solves |from + vDir * back| = reach. With radii 1 and 2, a hit 2 from the centre and
        // vDir pointing straight outwards, back is 1, which leaves the centres 3 apart.
        var (from, reach) = (vCrossPoint - vCircleCenter, fRadius1 + fRadius2);
        var back = NCalculate.RootAhead(vDir.LengthSquared, 2 * TSVector2.Dot(from, vDir), from.LengthSquared - reach * reach);
        fDistance -= back;
        return vCrossPoint + vDir * back;
    }

    /// <summary>Where a ray enters the circle, or leaves it if it starts inside.</summary>
    public ERayCircleType CrossPointWithRay(in NLine pLine, out FP fDistance, out TSVector2 vPoint)
    {
        fDistance = default;
        vPoint = default;
        var aside = pLine.Distance(Center);
        if (aside > Radius)
            return ERayCircleType.ERCT_None;
        // A mere graze is no hit for this ray, but side rays may still find one.
        if (Radius - aside <= NConstValue.MinE)
            return ERayCircleType.ERCT_Tangent;

        var middle = TSVector2.Dot(pLine.Dir, Center - pLine.Point0);
        var half = TSMath.Sqrt(Radius * Radius - aside * aside);
        if (middle + half < -NConstValue.MinE)
            return ERayCircleType.ERCT_None;
        if (middle + half <= NConstValue.MinE)
            return ERayCircleType.ERCT_Out;

        // With radius 3 and a line through the centre, a start 5 before it gives 5 - 3 = 2, the
        // entry. From 1 before it the entry is behind, so the exit at 1 + 3 = 4 counts.
        fDistance = middle - half > NConstValue.MinE ? middle - half : middle + half;
        vPoint = pLine.Point0 + pLine.Dir * fDistance;
        return ERayCircleType.ERCT_Intersect;
    }

    private bool MeetSideRays(in NCircle pCircle, ref FP distance, ref TSVector2 point)
    {
        bool hit = false;
        for (int i = 0; i < pCircle.SideRays; i++)
        {
            if (CrossPointWithRay(pCircle.SideRay(i), out var far, out var where) != ERayCircleType.ERCT_Intersect
                || (hit && far >= distance))
                continue;

            hit = true;
            distance = far;
            point = pCircle.Back2Line(where, i);
        }

        return hit;
    }
}
