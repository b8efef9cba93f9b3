namespace Client.Ui;

/// <summary>Shows what there is of what is needed, in red as long as it isn't enough.</summary>
public sealed class NEventLabelColor : Component
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Color m_lessColor { get; set; } = Color.White;
    [Authored] public Color m_moreColor { get; set; } = Color.White;

    public void Event(string text) => (m_label.Text, m_label.Color) = (text, m_lessColor);

    public void Event(int value1, int value2)
    {
        bool less = value1 < value2;
        m_label.Text = less ? $"[FF0000]{value1}[FFFFFF]/{value2}" : $"{value1}/{value2}";
        m_label.Color = less ? m_lessColor : m_moreColor;
    }

    /// <summary>Where nothing is needed, nothing shows.</summary>
    public void Check(int value1, int value2)
    {
        if (value2 == 0)
            m_label.Text = "";
    }
}
