namespace Client.Ui;

/// <summary>Draws the cells of a table anew.</summary>
public sealed class NEventTableUpdate : NTreeLeaf
{
    [Authored(Optional = true)] public NTableView? TableView { get; set; }

    protected override void TreeData(string? eventKey, object? data) => TableView?.UpdateDrawCell();
}
