namespace Client.Battle;

/// <summary>A stretch of a straight line. Its normal is on the left as seen from the start.</summary>
public readonly struct NLine
{
    public readonly TSVector2 Point0;
    public readonly TSVector2 Point1;
    public readonly TSVector2 Dir;
    public readonly TSVector2 NDir;

    public NLine(TSVector2 point0, TSVector2 point1)
        : this(point0, point1, (point1 - point0).Normalized)
    {
    }

    public NLine(TSVector2 point0, TSVector2 dir, FP fT)
    {
        Dir = dir.Normalized;
        NDir = new(-Dir.y, Dir.x);
        Point0 = point0;
        Point1 = point0 + Dir * fT;
    }

    private NLine(TSVector2 point0, TSVector2 point1, TSVector2 unit)
    {
        Dir = unit;
        NDir = new(-unit.y, unit.x);
        Point0 = point0;
        Point1 = point1;
    }

    public static TSVector2 ReflectDir(TSVector2 v, TSVector2 vN) => v - vN * (TSVector2.Dot(vN, v) * 2);

    public NLine Moved(TSVector2 by) => new(Point0 + by, Point1 + by, Dir);

    /// <summary>How far a point is on the side of the normal; negative on the other side.</summary>
    public FP Side(TSVector2 vPoint) => TSVector2.Dot(NDir, vPoint - Point0);

    /// <summary>The distance to the line as if it had no ends.</summary>
    public FP Distance(TSVector2 vPoint) => TSMath.Abs(Side(vPoint));

    /// <summary>
    /// Where a ray's line crosses this stretch, which counts as upright or level. Whether that is ahead of the ray isn't asked.
    /// </summary>
    public bool SimpleCrossPoint(in NLine pLine, out TSVector2 vCrossPoint)
    {
        vCrossPoint = default;
        var ray = pLine.Dir;
        var start = pLine.Point0;
        FP part;
        if (TSMath.Abs(Dir.x) <= NConstValue.MinE)
        {
            if (TSMath.Abs(ray.x) <= NConstValue.MinE)
                return false;

            vCrossPoint = new(Point0.x, ray.y / ray.x * (Point0.x - start.x) + start.y);
            part = (vCrossPoint.y - Point0.y) / (Point1.y - Point0.y);
        }
        else
        {
            if (TSMath.Abs(ray.y) <= NConstValue.MinE)
                return false;

            bool upright = TSMath.Abs(ray.x) <= NConstValue.MinE;
            vCrossPoint = new(upright ? start.x : (Point0.y - start.y) / (ray.y / ray.x) + start.x, Point0.y);
            part = (vCrossPoint.x - Point0.x) / (Point1.x - Point0.x);
        }

        return part >= FP.Zero && part <= FP.One;
    }

    /// <param name="pLine">The ray.</param>
    /// <param name="bOut2In">Whether only rays from the normal's side cross, or only rays towards it.</param>
    /// <param name="vCrossPoint">Where they cross.</param>
    public bool SimpleCrossPoint(in NLine pLine, bool bOut2In, out TSVector2 vCrossPoint)
    {
        vCrossPoint = default;
        var side = Side(pLine.Point0);
        var away = TSVector2.Dot(NDir, pLine.Dir);
        bool meets = bOut2In ? side > FP.Zero && away <= FP.Zero : side < FP.Zero && away >= FP.Zero;
        return meets && SimpleCrossPoint(pLine, out vCrossPoint);
    }
}
