namespace Client.Ui;

/// <summary>Turns its node in the plane of the screen, in degrees.</summary>
public sealed class NEventRotate1 : TimedLeaf
{
    [Authored] public float m_fromZValue { get; set; }
    [Authored] public float m_toZValue { get; set; } = 1;

    protected override (float From, float To) Way => (m_fromZValue, m_toZValue);

    protected override void Show(float value) => Node.LocalEuler = new(0, 0, value);
}
