namespace Client.Ui;

/// <summary>Shows the bare number of a level; none below 1.</summary>
public sealed class NEventLv3 : NTreeLeaf
{
    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is >= 1 and var level)
            m_label.Text = level.AsText();
        else
            m_label.Enabled = false;
    }
}
