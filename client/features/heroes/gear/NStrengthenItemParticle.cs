using System.Numerics;

namespace Client.Features;

/// <summary>A thing that flies into what it strengthens, growing smaller on the way, rests there for a moment and is gone.</summary>
public sealed class NStrengthenItemParticle : Component
{
    private static readonly Vector3 gotoScale = new(0.5f);

    [Authored] public NUIWidgetStuff m_widgetStuff { get; set; } = null!;
    [Authored(Optional = true)] public Node? targetObj { get; set; }

    /// <summary>Seconds on the way, and at its end.</summary>
    [Authored] public float movetime { get; set; } = 1;
    [Authored] public float waitTime { get; set; } = 0.5f;

    public bool IsMove
    {
        get;
        set
        {
            field = value;
            Move.Stop(Node);
            if (value && targetObj is { } target)
                Fly(target);
        }
    }

    /// <param name="newPos">In the same space as the target's place.</param>
    public void Init(int itemId, Double3 newPos)
    {
        Node.SetActive(true);
        (Node.LocalPosition, Node.LocalScale) = (newPos, Vector3.One);
        m_widgetStuff.SetItemId(itemId, isLittle: false);
    }

    private void Fly(Node target)
    {
        Move.Scale(Node, gotoScale, movetime);
        Move.To(Node, target.LocalPosition, movetime, local: true, done: () => Move.Scale(Node, gotoScale, waitTime, done: End));
    }

    private void End()
    {
        IsMove = false;
        Node.LocalScale = Vector3.One;
        Node.SetActive(false);
    }
}
