/*
 * Fills two labels from "_param1" and "_param2" of one bag; without a bag, or where a text is
 * null, the label is emptied.
 */
namespace Client.Ui;

/// <summary>Shows two texts of a bag.</summary>
public sealed class NEventLabel1 : NTreeLeafData
{
    [Authored] public Label m_label1 { get; set; } = null!;
    [Authored] public Label m_label2 { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        m_label1.Text = data?.Value<string>("_param1") ?? "";
        m_label2.Text = data?.Value<string>("_param2") ?? "";
    }
}
