namespace Client.Ui;

/// <summary>Lets the bag show its other items from the first row on, by the operation TabChange of its table.</summary>
public sealed class NEventTabChange : NTreeLeaf
{
    [Authored] public NTableData m_tableData { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_tableData.Node.Send("TabChange");
}
