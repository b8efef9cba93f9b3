namespace Client.Ui;

/// <summary>Lets the widgets of a panel be drawn anew when its key gets a value.</summary>
public sealed class NEventPanelDirty : NTreeLeaf
{
    [Authored] public Panel m_panel { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        foreach (var widget in m_panel.Widgets)
            widget.Invalidate();
    }
}
