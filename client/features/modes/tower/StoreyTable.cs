namespace Client.Features;

/// <summary>The storeys of the tower, the highest on top. The present one stands in the middle.</summary>
public sealed class StoreyTable : NTableData
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    private static List<NSysDemonTower> Storeys => NGlobal.SysDemonTowerList.ElementList;

    public override void InitData(object? data)
    {
        m_tableView.TableChange();
        // The one above it stands at the upper edge.
        m_tableView.MoveTo(Math.Max(0, Storeys.Count - NGlobal.MGame.PataPackage.SLayer - 1));
    }

    public override int CellCount() => Storeys.Count;

    public override object? CellData(int index) => Storeys[^(index + 1)];
}
