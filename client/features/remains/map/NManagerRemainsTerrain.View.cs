using System.Numerics;

namespace Client.Features;

/// <summary>The first finger beside all widgets: a drag moves the view, a tap is for the cell below it.</summary>
public partial class NManagerRemainsTerrain
{
    private const float TapTime = 0.2f;
    private const float SnapTime = 0.1f;

    /// <summary>How far the view goes before the map's lower edge.</summary>
    private const float Nearest = -1;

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
            MoveView(touch.Delta * (PointerAxis * m_moveSpeed));
        }
        else if (touch.Phase == TouchPhase.Ended)
        {
            if (touchTime <= TapTime)
                OnActorMoveClick(touch.Position);
            touchTime = 0;
        }
    }

    /// <summary>The view goes with the finger. In a direction in which it has left the map, it snaps back to the edge instead.</summary>
    private void MoveView(Vector2 by)
    {
        var rig = m_mainCameraParent;
        var at = (Vector3)rig.Position;
        int left = -(m_mapHeight / 2);
        bool aside = at.X < left || at.X > m_mapWidth, beyond = at.Z < Nearest || at.Z > m_mapWidth;
        rig.Position -= (Double3)Vector3.Transform(new(aside ? 0 : by.X, 0, beyond ? 0 : by.Y), rig.Rotation);
        if (aside || beyond)
        {
            var local = (Vector3)rig.LocalPosition;
            PositionTween.Begin(rig, SnapTime, new(aside ? Math.Clamp(local.X, left, m_mapWidth) : local.X, local.Y, beyond ? Math.Clamp(local.Z, 0, m_mapWidth) : local.Z));
        }
    }
}
