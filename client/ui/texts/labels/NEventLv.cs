/*
 * Writes a level such as 7 as "Lv.7", whether pushed or passed to Event; 0, a negative or no
 * number disables the label.
 */
namespace Client.Ui;

/// <summary>Shows a level; none below 1.</summary>
public sealed class NEventLv : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;

    public void Event(int level) => TreeData(null, level);

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is >= 1 and var level)
            m_label.Text = $"Lv.{level}";
        else
            m_label.Enabled = false;
    }
}
