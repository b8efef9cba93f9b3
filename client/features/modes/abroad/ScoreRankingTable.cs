/*
 * Holds the rows given to InitData and serves them by count and index; null, or data of another
 * type, makes the table empty.
 */
namespace Client.Features;

/// <summary>The first of the week's ranking by score.</summary>
public sealed class ScoreRankingTable : NTableData
{
    private IReadOnlyList<CrossServerPvpScoreRank> _rows = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _rows = data as IReadOnlyList<CrossServerPvpScoreRank> ?? [];
        // The rows are replaced before the view hears of it.
        m_tableView.TableChange();
        m_tableView.m_scrollView.ResetPosition();
    }

    public override int CellCount() => _rows.Count;

    public override object? CellData(int index) => _rows[index];
}
