using System.Numerics;

namespace Engine;

/// <summary>Draws its node to a place, fast at first, and switches itself off on arrival. On a panel the clip region stays where it is.</summary>
public sealed class Spring : Component, IMoves
{
    private const float Near = 0.1f;

    [Authored] public Vector3 Target { get; set; }

    /// <summary>The share of the way left that it covers in a thousandth of a second, in thousandths.</summary>
    [Authored] public float Strength { get; set; } = 10;

    public event Action? Finished;

    public bool IsMoving => Running;

    /// <summary>Starts the node's spring, which is added if need be.</summary>
    public static Spring Begin(Node node, Vector3 target, float strength = 10)
    {
        var spring = node.GetOrAdd<Spring>();
        (spring.Target, spring.Strength, spring.Enabled) = (target, strength, true);
        return spring;
    }

    protected internal override void LateUpdate()
    {
        var place = (Vector3)Node.LocalPosition;
        float left = MathF.Pow(1 - Math.Clamp(Strength, 0, 1000) / 1000, Time.UnscaledDelta * 1000);
        var next = Vector3.Lerp(Target, place, left);
        bool arrived = Vector3.Distance(next, Target) < Near;
        if (arrived)
            next = Target;

        ScrollView.Slide(Node, next - place);
        if (!arrived)
            return;

        Enabled = false;
        Finished?.Invoke();
    }
}
