namespace Client.Features;

/// <summary>The arena's last fights.</summary>
public sealed class NDefanceItemData : NTableData
{
    private IReadOnlyList<CompetitionHistory> _fights = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _fights = NGlobal.MGame.CompetionPackage.CompetitionHistoryListRes?.CompetitionHistorys ?? [];
        m_tableView.TableChange();
    }

    public override int CellCount() => _fights.Count;

    public override object? CellData(int index) => _fights.ElementAtOrDefault(index);
}
