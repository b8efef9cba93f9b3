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
        (m_eventObject ?? Node).LocalPosition = new(pos.X - size.X / 2, pos.Y + size.Y, pos.Z);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is Vector3 pos)
            Event(pos);
        else if (data is Double3 place)
            Event((Vector3)place);
    }
}
