namespace Client.Ui;

/// <summary>Puts the children of a grid in place.</summary>
public sealed class NEventGridReposition : NTreeLeaf
{
    [Authored] public Layout m_grid { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        Log.Info("EventGridRepositon ...");
        m_grid.Reposition();
    }
}
