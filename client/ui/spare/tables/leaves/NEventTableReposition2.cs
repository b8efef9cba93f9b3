namespace Client.Ui;

/// <summary>Puts the children of a layout in place.</summary>
public sealed class NEventTableReposition2 : NTreeLeaf
{
    [Authored] public Layout table { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        Log.Info("TableRepositon2");
        table.Reposition();
    }
}
