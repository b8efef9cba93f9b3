using System.Numerics;

namespace Engine;

/// <summary>Tells where a finger went down and up again beside all widgets without moving away.</summary>
public class TapGesture : Component
{
    /// <summary>How far the finger may stray, in interface units.</summary>
    private const float Slack = 10;

    public event Action<Vector2>? Tapped;

    protected internal override void Update()
    {
        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Ended && !touch.Taken && touch.Reach <= Slack)
                Tapped?.Invoke(touch.Position);
        }
    }
}
