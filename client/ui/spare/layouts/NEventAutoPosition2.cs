using System.Numerics;

namespace Client.Ui;

/// <summary>Puts those of some objects that show below each other, or one on the left of the other. The first one stays where it is.</summary>
public sealed class NEventAutoPosition2 : NTreeLeaf
{
    public enum EArragement
    {
        Horizontal,
        Vertical,
    }

    [Authored] public Vector2 m_padding { get; set; }
    [Authored] public List<Node> m_eventObjects { get; set; } = [];
    [Authored] public EArragement m_arragement { get; set; } = EArragement.Vertical;

    public void AddArrageObject(Node go)
    {
        if (!m_eventObjects.Contains(go))
            m_eventObjects.Add(go);
    }

    public void AutoPosition()
    {
        Node? before = null;
        foreach (var node in m_eventObjects)
        {
            if (!node.ActiveSelf)
                continue;

            if (before != null)
            {
                var step = Widget.Bounds(before).Size + m_padding;
                var place = before.LocalPosition;
                node.LocalPosition = m_arragement == EArragement.Vertical
                    ? place with { Y = place.Y - step.Y }
                    : place with { X = place.X - step.X };
            }

            before = node;
        }
    }

    protected override void TreeData(string? eventKey, object? data) => AutoPosition();
}
