namespace Client.Features;

/// <summary>The storeys of the cloister, the highest on top, each with some levels.</summary>
public sealed class CloisterTable : NTableData
{
    private const int Arches = 3;

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>The first level that waits; none when all are passed.</summary>
    public static int? Current => Enumerable.Range(1, Levels).Cast<int?>()
        .FirstOrDefault(static rank => NGlobal.MGame.CloisterPackage.GetItemByRank(rank!.Value)?.State != RuneItemState.RuneItemState_Pass);

    private static int Levels => NGlobal.MGame.CloisterPackage.GetCount();

    /// <param name="data">The level that comes into sight.</param>
    public override void InitData(object? data)
    {
        m_tableView.TableChange();
        m_tableView.ScrollResetPosition();
        m_tableView.ScrollViewToIndex(CellCount() - 1 - ((data as int? ?? Levels) - 1) / Arches);
    }

    public override int CellCount() => (Levels + Arches - 1) / Arches;

    public override object? CellData(int index) => (CellCount() - 1 - index) * Arches + 1;
}
