using System.Numerics;

namespace Client.Features;

/// <summary>The first finger beside all widgets: a drag moves the view, a tap is for the cell below it.</summary>
public partial class NManagerRemainsTerrain
{
    private const float TapTime = 0.2f;

    /// <summary>What a drag over the interface's units counts as.</summary>
    private const float PointerAxis = 0.1f;

    private float touchTime;

    private NRemainsCameraFollow? CameraFollow => field ??= m_mainCameraParent.Get<NRemainsCameraFollow>();

    protected override void Update()
    {
        if (Touches.All is not [{ Taken: false } touch, ..])
            return;

        if (touch.Phase == TouchPhase.Began)
        {
            touchTime = 0;
        }
        else if (touch.Phase == TouchPhase.Moved)
        {
            touchTime += Time.Delta;
            // While the hero walks, the view goes along.
            if (!m_isMoving)
                MoveView(touch.Delta * (PointerAxis * m_moveSpeed));
        }
        else if (touch.Phase == TouchPhase.Ended)
        {
            if (touchTime <= TapTime)
                OnActorMoveClick(touch.Position);
            touchTime = 0;
        }
    }

    /// <summary>The view keeps near the map. Where the hero's place has put it farther out, it can only come back.</summary>
    private void MoveView(Vector2 by)
    {
        var rig = m_mainCameraParent;
        var at = (Vector3)rig.Position;
        var to = at - Vector3.Transform(new(by.X, 0, by.Y), rig.Rotation);
        rig.Position = new(Within(to.X, at.X, -(m_mapHeight / 2)), at.Y, Within(to.Z, at.Z, -1));
    }

    private float Within(float to, float at, float least) => Math.Clamp(to, Math.Min(at, least), Math.Max(at, m_mapWidth));
}
