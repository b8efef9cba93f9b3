namespace Client.Battle;

/// <summary>A rectangle along the axes. It never turns; a quarter turn swaps its width and height.</summary>
public sealed class NPhysxRect : NPhysx
{
    private readonly NLine[] _sides = new NLine[4];
    private TSVector2 _side;
    private int _lineIndex;

    public override EPhysxType Type => EPhysxType.EPT_Rect;

    /// <summary>Full width and height.</summary>
    public TSVector2 Side
    {
        get => _side;
        set
        {
            _side = value;
            Refresh();
        }
    }

    /// <summary>Top, right, bottom and left, looking outwards.</summary>
    public ReadOnlySpan<NLine> PhysxLines => _sides;

    public override void Refresh()
    {
        base.Refresh();
        var center = Center;
        FP x = _side.x * FP.Half, y = _side.y * FP.Half;
        TSVector2 topLeft = center + new TSVector2(-x, y), topRight = center + new TSVector2(x, y);
        TSVector2 bottomLeft = center + new TSVector2(-x, -y), bottomRight = center + new TSVector2(x, -y);
        _sides[0] = new(topLeft, topRight);
        _sides[1] = new(topRight, bottomRight);
        _sides[2] = new(bottomRight, bottomLeft);
        _sides[3] = new(bottomLeft, topLeft);
    }

    public bool ContainsPoint(TSVector2 vPoint)
    {
        foreach (ref readonly var side in _sides.AsSpan())
        {
            if (side.Side(vPoint) >= FP.Zero)
                return false;
        }

        return true;
    }

    /// <summary>As <see cref="NPhysxCircle.CrossTangent"/>, for the line fA·x + fB·y + fC = 0.</summary>
    public static TSVector2 CrossTangent(FP fA, FP fB, FP fC, FP fRadius, TSVector2 vCrossPoint, TSVector2 vDir, ref FP fDistance)
    {
        var normal = new TSVector2(fA, fB);
        var (leaving, aside) = (TSVector2.Dot(normal, vDir), TSVector2.Dot(normal, vCrossPoint) + fC);
        var back = NCalculate.RootAhead(leaving * leaving, 2 * leaving * aside, aside * aside - fRadius * fRadius * normal.LengthSquared);
        fDistance -= back;
        return vCrossPoint + vDir * back;
    }

    public override TSVector2 GetNrm(TSVector2 vCrossPoint) => _sides[_lineIndex].NDir;

    public override FP Distance(TSVector2 vPoint) => _sides[_lineIndex].Distance(vPoint);

    public override bool CrossPoint(in NCircle pCircle, ref NCrossPoint pCrossPoint, bool bWidth, bool bSimple, bool bLines)
    {
        bool outside = IsPointOutOfRect(pCircle.Line);
        for (int i = 0; i < _sides.Length; i++)
        {
            // The centre reaches the side here; how a body keeps its distance is up to its way to move.
            if (!NPhysxLine.CrossPoint(_sides[i], outside, Actor, pCircle, ref pCrossPoint, bSimple: true))
                continue;

            _lineIndex = i;
            return true;
        }

        return false;
    }

    public override void RotateTo(TSVector qQuat)
    {
        // Only turns about the upright axis occur, so the angle between two of them is the difference of their parts.
        var angle = TSMath.Abs(qQuat.y - NConstValue.DefenceQuat.y) % 360;
        angle = TSMath.Min(angle, 360 - angle);
        if (TSMath.Abs(angle - 90) <= FP.One)
            Side = new(_side.y, _side.x);
    }

    /// <summary>False for a start on a side's end that heads inwards: the ray then leaves on the far side.</summary>
    private bool IsPointOutOfRect(in NLine pLine)
    {
        bool inwards = TSVector2.Dot(pLine.Dir, Center - pLine.Point0) >= FP.Zero;
        foreach (ref readonly var side in _sides.AsSpan())
        {
            if (inwards && TSVector2.Dot(side.Dir, pLine.Point0 - side.Point0) == FP.Zero)
                return false;
        }

        return true;
    }
}
