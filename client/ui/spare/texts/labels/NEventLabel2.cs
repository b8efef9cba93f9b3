/*
 * Writes two texts into two labels when Data is called; it handles no pushed value itself.
 */
namespace Client.Ui;

public sealed class NEventLabel2 : NTreeLeaf
{
    [Authored] public Label m_label1 { get; set; } = null!;
    [Authored] public Label m_label2 { get; set; } = null!;

    public void Data(string value1, string value2) => (m_label1.Text, m_label2.Text) = (value1, value2);
}
