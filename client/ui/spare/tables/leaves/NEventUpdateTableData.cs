namespace Client.Ui;

/// <summary>Changes rows of a table where they are.</summary>
public sealed class NEventUpdateTableData : NTreeLeaf
{
    [Authored] public NTableData m_tableData { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_tableData.UpdateData(data);
}
