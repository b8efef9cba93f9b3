namespace Client.Ui;

/// <summary>Fills a table with the value.</summary>
public sealed class NEventTableSetData : NTreeLeaf
{
    [Authored] public NTableData m_tableData { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_tableData.InitData(data);
}
