namespace Client.Features;

/// <summary>The last fights of three teams against three.</summary>
public sealed class TrioFights : NTableData
{
    private IReadOnlyList<APvpHistory> _fights = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Shows until there was a fight.</summary>
    [Authored] public Node none { get; set; } = null!;

    public override void InitData(object? data)
    {
        _fights = NGlobal.MGame.APvpPackage.APvpHistoryList;
        none.SetActive(_fights.Count == 0);
        m_tableView.TableChange();
    }

    public override int CellCount() => _fights.Count;

    public override object? CellData(int index) => _fights.ElementAtOrDefault(index);
}
