using System.Numerics;

namespace Client.Ui;

/// <summary>Puts a tip over the point that it belongs to.</summary>
public sealed class NEventTipPositon : NTreeLeaf
{
    /// <summary>What the tip shows.</summary>
    [Authored] public Node m_contextObject { get; set; } = null!;

    /// <summary>The tip, unless it is this node.</summary>
    [Authored(Optional = true)] public Node? m_eventObject { get; set; }

    public void Event(Vector3 pos)
    {
        var size = Widget.Bounds(m_contextObject).Size;
        var place = new Vector3(pos.X - size.X / 2, pos.Y + size.Y, pos.Z);
        Log.Info($"EventTip bounds : {size}, pos : {pos}");
        Log.Info($"EventTip pos : {place}");
        (m_eventObject ?? Node).LocalPosition = place;
    }

    /// <summary>Takes points of either kind; anything else moves nothing.</summary>
    internal void Place(object? pos)
    {
        if (pos is Vector3 point)
            Event(point);
        else if (pos is Double3 place)
            Event((Vector3)place);
    }

    protected override void TreeData(string? eventKey, object? data) => Place(data);
}
