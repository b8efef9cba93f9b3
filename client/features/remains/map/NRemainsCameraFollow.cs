using System.Numerics;

namespace Client.Features;

/// <summary>Puts the camera's rig behind the hero.</summary>
public sealed class NRemainsCameraFollow : Component
{
    private const int Away = 2;

    private static readonly Vector3 Offset = new(1.5f, 0, -3);

    private Node? m_actorObj;

    public Node ActorObj
    {
        set => m_actorObj = value;
    }

    /// <summary>The way from the hero to the rig behind him, as it was last put.</summary>
    public Vector3 Distance { get; private set; }

    private Camera? m_mainCamera => field ??= Node.GetBelow<Camera>();

    public void ResertCameraPosition()
    {
        if (m_actorObj is null || m_mainCamera is null || NGlobal.MRemainsTerrain is not { IsView: false })
            return;

        var direction = Vector3.Normalize((Vector3)m_mainCamera.Node.Position);
        Distance = Offset - Away * direction;
        Node.Position = m_actorObj.Position + (Double3)Distance;
    }
}
