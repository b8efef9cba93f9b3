namespace Client.Presentation;

/// <summary>Turns its node in the plane of the screen without end.</summary>
public sealed class NAutoRotation : Component
{
    private const double Round = 360;

    /// <summary>Degrees a second.</summary>
    [Authored] public float m_speed { get; set; } = 150;
    [Authored] public bool m_isClockwise { get; set; }

    protected override void Update()
    {
        float turn = (float)(Time.Now * m_speed % Round);
        Node.LocalEuler = new(0, 0, m_isClockwise ? -turn : turn);
    }
}
