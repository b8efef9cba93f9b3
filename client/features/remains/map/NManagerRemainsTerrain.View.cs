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
            MoveView(touch.Delta * (PointerAxis * m_moveSpeed));
        }
        else if (touch.Phase == TouchPhase.Ended)
        {
            if (touchTime <= TapTime)
                OnActorMoveClick(touch.Position);
            touchTime = 0;
        }
    }

    /// <summary>The view goes with the finger, but no farther than it stands behind a hero in one of the map's corners.</summary>
    private void MoveView(Vector2 by)
    {
        var rig = m_mainCameraParent;
        var to = (Vector3)rig.Position - Vector3.Transform(new(by.X, 0, by.Y), rig.Rotation);
        var first = (Vector3)m_terrainParent.Position + (CameraFollow?.Distance ?? default);
        var last = first + Spacing * new Vector3(m_mapWidth - 1, 0, m_mapHeight - 1);
        rig.Position = Vector3.Clamp(to, first with { Y = to.Y }, last with { Y = to.Y });
    }
}
