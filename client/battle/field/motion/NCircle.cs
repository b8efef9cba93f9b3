namespace Client.Battle;

/// <summary>
/// A body on its way along a ray. Rays beside the centre's ray stand for its width, <c>iBundle</c> on either side,
/// so that plain ray tests are enough.
/// </summary>
public readonly struct NCircle
{
    public readonly NActor? Owner;
    public readonly NLine Line;
    public readonly TSVector2 Center;
    public readonly FP Radius;
    private readonly int _bundle;

    public NCircle(TSVector2 vCenter, FP fRadius)
    {
        Center = vCenter;
        Radius = fRadius;
    }

    public NCircle(NActor? pActor, in NLine pLine, FP fRadius, int iBundle)
        : this(pLine.Point0, fRadius)
    {
        Owner = pActor;
        Line = pLine;
        _bundle = Math.Max(0, iBundle);
    }

    /// <summary>How many rays run beside the centre's.</summary>
    public int SideRays => _bundle * 2;

    /// <summary>From the rightmost to the leftmost.</summary>
    public NLine SideRay(int iIndex) => Line.Moved(Bias(iIndex));

    /// <summary>Moves a point of a side ray to the centre's ray.</summary>
    public TSVector2 Back2Line(TSVector2 vPoint, int iIndex) => vPoint - Bias(iIndex);

    private TSVector2 Bias(int iIndex)
    {
        int place = iIndex < _bundle ? iIndex - _bundle : iIndex - _bundle + 1;
        return Line.NDir * place * (Radius / _bundle);
    }
}
