/*
 * Feeds a table view from the history kept in CompetionPackage: InitData takes the list and
 * notifies the view, and CellCount and CellData answer from that same list.
 */
namespace Client.Features;

/// <summary>The arena's last fights.</summary>
public sealed class NDefanceItemData : NTableData
{
    private IReadOnlyList<CompetitionHistory> _fights = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Shows until there was a fight.</summary>
    [Authored] public Node none { get; set; } = null!;

    public override void InitData(object? data)
    {
        // The argument isn't read; a history that hasn't arrived counts as empty.
        _fights = NGlobal.MGame.CompetionPackage.CompetitionHistoryListRes?.CompetitionHistorys ?? [];
        none.SetActive(_fights.Count == 0);
        m_tableView.TableChange();
    }

    public override int CellCount() => _fights.Count;

    public override object? CellData(int index) => _fights.ElementAtOrDefault(index);
}
