/*
 * Copies an event's reward texts into a list, from which CellCount and CellData then answer for
 * the table.
 */
namespace Client.Ui;

/// <summary>Lists the rewards of an event, whose id is the value.</summary>
public sealed class NAwardsTableData : NTableData
{
    private readonly List<string> m_datas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        // Emptied before the lookup, so an unknown event gives an empty table instead of the
        // rewards of the last one.
        m_datas.Clear();
        if (NGlobal.SysEvent[data.AsInt() ?? 0] is { } row)
            m_datas.AddRange(row.RewardItems);

        m_tableView.TableChange();
        m_tableView.m_scrollView.ResetPosition();
    }

    public override int CellCount() => m_datas.Count;

    public override object? CellData(int index) => index < m_datas.Count ? m_datas[index] : 0;
}
