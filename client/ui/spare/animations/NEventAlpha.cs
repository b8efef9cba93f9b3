/*
 * Fades a widget by giving the base class two ends and a setter; the base runs the sweep and
 * passes Show the values.
 */
namespace Client.Ui;

public sealed class NEventAlpha : TimedLeaf
{
    [Authored] public Widget m_eventObject { get; set; } = null!;
    [Authored] public float m_fromAlphaValue { get; set; }
    [Authored] public float m_toAlphaValue { get; set; } = 1;

    protected override (float From, float To) Way => (m_fromAlphaValue, m_toAlphaValue);

    protected override void Show(float value) => m_eventObject.Alpha = value;
}
