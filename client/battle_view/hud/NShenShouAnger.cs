using System.Numerics;

namespace Client.BattleView;

/// <summary>A spark on its way from the hero who feeds a guardian beast to the beast's place on the panel.</summary>
public sealed class NShenShouAnger : Component
{
    /// <summary>Seconds for half of the screen's height.</summary>
    private const float Pace = 0.5f;
    private const float Flash = 0.4f;
    private static readonly Vector3 Lift = new(0, 40, 0);

    [Authored] public Node anger { get; set; } = null!;

    /// <summary>Shows for a moment where the spark arrives.</summary>
    [Authored] public Node ps { get; set; } = null!;

    public void SetShenShou(Double3 hero, Node destination)
    {
        Node.LocalPosition = NContainerGame.OnHud(hero) + Lift;
        Node.SetActive(true);
        anger.SetActive(true);
        ps.SetActive(false);
        float distance = ((Vector3)(destination.Position - Node.Position)).Length();
        Move.To(Node, destination.Position, distance * Pace, Ease.QuadIn, done: Arrive);
    }

    private void Arrive()
    {
        anger.SetActive(false);
        ps.SetActive(true);
        Invoke(() => Node.SetActive(false), Flash);
    }
}
