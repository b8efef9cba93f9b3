/*
 * Subtracts each drag from the main camera's local position, so the scene seems to move along with
 * the finger.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>Lets the view follow the finger.</summary>
public sealed class NUIGuildCameraMove : Component
{
    public void OnDrag(Vector2 delta)
    {
        if (Camera.Main is { } camera)
            camera.Node.LocalPosition -= new Double3(delta.X, delta.Y, 0);
    }

    protected override void Start() => EventListener.Get(Node).Drag += (_, delta) => OnDrag(delta);
}
