namespace Client.Ui;

/// <summary>Lets a widget and those below it show changes that they can't know of.</summary>
public sealed class NEventWidgetInvalidate : NTreeLeaf
{
    [Authored] public Widget m_widget { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        foreach (var widget in m_widget.Node.GetAllBelow<Widget>(alsoInactive: true))
            widget.Invalidate();
    }
}
