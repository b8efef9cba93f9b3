using System.Numerics;

namespace Client.Battle;

/// <summary>A wall that is crossed from one side only. The field lies to the left of the way from its start to its end.</summary>
public sealed class NPhysxLine : NPhysx
{
    private TSVector2 _start;
    private TSVector2 _end;

    public override EPhysxType Type => EPhysxType.EPT_Line;

    public NLine Line { get; private set; }

    /// <summary>The ends as seen from the node, for walls that a template draws.</summary>
    [Authored] public Vector2 m_vStart { get => Drawn(_start); set => _start = Drawn(value); }
    [Authored] public Vector2 m_vEnd { get => Drawn(_end); set => _end = Drawn(value); }

    public TSVector2 VStart => _start + Center;
    public TSVector2 VEnd => _end + Center;

    /// <summary>Sets the ends as seen from the node.</summary>
    public void Draw(TSVector2 start, TSVector2 end)
    {
        _start = start;
        _end = end;
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        Line = new(VStart, VEnd);
    }

    public override TSVector2 GetNrm(TSVector2 vCrossPoint) => Line.NDir;

    public override FP Distance(TSVector2 vPoint) => Line.Distance(vPoint);

    public override bool CrossPoint(in NCircle pCircle, ref NCrossPoint pCrossPoint, bool bWidth, bool bSimple, bool bLines) =>
        CrossPoint(Line, bOut2In: true, Actor, pCircle, ref pCrossPoint, bSimple);

    /// <summary>Where the rays beside a body's centre meet the wall first, within a distance. The place is the centre's.</summary>
    public bool CrossPointWithWidth(in NCircle pCircle, ref FP fDistance, ref TSVector2 vPoint)
    {
        bool met = false;
        for (int i = 0; i < pCircle.SideRays; i++)
        {
            var ray = pCircle.SideRay(i);
            if (!Line.SimpleCrossPoint(ray, bOut2In: true, out var point))
                continue;

            var far = TSVector2.Distance(ray.Point0, point - ray.Dir * pCircle.Radius);
            if (far > 0 && far < fDistance)
                (met, fDistance, vPoint) = (true, far, pCircle.Back2Line(point, i));
        }

        return met;
    }

    internal static bool CrossPoint(
        in NLine wall, bool bOut2In, NActor? pActor, in NCircle pCircle, ref NCrossPoint pCrossPoint, bool bSimple)
    {
        ref readonly var ray = ref pCircle.Line;
        pCrossPoint.MainCross = wall.SimpleCrossPoint(ray, bOut2In, out var point);
        if (!pCrossPoint.MainCross)
            return false;

        pCrossPoint.ActualPoint = point;
        pCrossPoint.Point = bSimple ? point : point - ray.Dir * pCircle.Radius;
        pCrossPoint.Distance = TSMath.Max(FP.Zero, TSVector2.Distance(ray.Point0, point) - (bSimple ? FP.Zero : pCircle.Radius));
        pCrossPoint.Owner = pActor;
        pCrossPoint.Radius = pCircle.Radius;
        pCrossPoint.NDir = wall.NDir;
        return true;
    }

    private static Vector2 Drawn(TSVector2 end) => new(end.x.AsFloat(), end.y.AsFloat());

    private static TSVector2 Drawn(Vector2 end) => new(FP.FromFloat(end.X), FP.FromFloat(end.Y));
}
