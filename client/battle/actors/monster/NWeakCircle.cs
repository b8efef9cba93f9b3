namespace Client.Battle;

/// <summary>A soft side of a boss: neighbouring segments of its ring, hit as the circle over their chord.</summary>
/// <param name="First">The first and the last of its segments.</param>
public readonly record struct NWeakCircle(int First, int Last, TSVector2 Center, FP Radius)
{
    public bool Touches(TSVector2 point, FP radius) => TSVector2.Distance(point, Center) <= radius + Radius;
}
