namespace Engine;

/// <summary>
/// Where something stands in the order of drawing; the least is drawn first. The interface uses all parts;
/// what stands in the world sorts by queue and distance.
/// </summary>
public readonly record struct DrawKey(int Queue, int PanelDepth, int Depth, int Side, int Order) : IComparable<DrawKey>
{
    public int CompareTo(DrawKey other)
    {
        if (Queue != other.Queue)
            return Queue.CompareTo(other.Queue);
        if (PanelDepth != other.PanelDepth)
            return PanelDepth.CompareTo(other.PanelDepth);
        if (Depth != other.Depth)
            return Depth.CompareTo(other.Depth);
        return Side != other.Side ? Side.CompareTo(other.Side) : Order.CompareTo(other.Order);
    }
}
