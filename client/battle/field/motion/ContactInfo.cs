namespace Client.Battle;

/// <summary>What a body on its way tells its owner about a contact.</summary>
/// <param name="Point">Where the surface was hit.</param>
/// <param name="Dir">The direction in which the body came.</param>
/// <param name="WeakPoint">A boss was hit where it is weak.</param>
/// <param name="Following">How many points of the track are still to come, the end included.</param>
public readonly record struct ContactInfo(TSVector2 Point, TSVector2 Dir, bool WeakPoint, int Following)
{
    public bool MoreFollow => Following > 0;

    /// <summary>Nothing else is touched before the end.</summary>
    public bool Last => Following == 1;
}
