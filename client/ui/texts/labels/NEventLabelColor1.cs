/*
 * Sets text and colour of a label in one call, so that the caller names a state and the authored
 * colours decide: true takes the first, false the second.
 */
namespace Client.Ui;

/// <summary>Shows a text in one of two colours.</summary>
public sealed class NEventLabelColor1 : Component
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Color m_color1 { get; set; } = Color.White;
    [Authored] public Color m_color2 { get; set; } = Color.White;

    public Label Label => m_label;
    public Color Color1 => m_color1;
    public Color Color2 => m_color2;

    public void Event(string content, bool isState1) => (m_label.Text, m_label.Color) = (content, isState1 ? m_color1 : m_color2);
}
