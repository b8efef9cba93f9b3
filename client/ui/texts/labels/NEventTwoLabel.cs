/*
 * Writes "_number1" and "_number2" of one bag into two labels as whole numbers; without a bag both
 * show 0.
 */
namespace Client.Ui;

/// <summary>Shows two numbers of a bag.</summary>
public sealed class NEventTwoLabel : NTreeLeafData
{
    [Authored] public Label m_label1 { get; set; } = null!;
    [Authored] public Label m_label2 { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        m_label1.Text = (data?.Value<int>("_number1") ?? 0).AsText();
        m_label2.Text = (data?.Value<int>("_number2") ?? 0).AsText();
    }
}
