namespace Client.Features;

/// <summary>The surprise levels of the day.</summary>
public sealed class SurpriseTable : NTableData
{
    private List<NSysBecomeConfig> _today = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <param name="data">The day; nothing if it is the same as before, with another one chosen.</param>
    public override void InitData(object? data)
    {
        if (data is not List<NSysBecomeConfig> today)
        {
            m_tableView.UpdateDrawCell();
            return;
        }

        _today = today;
        m_tableView.TableChange();
        m_tableView.ScrollViewToIndex(Math.Max(0, _today.FindIndex(static entry => !entry.IsOver())));
    }

    public override int CellCount() => _today.Count;

    public override object? CellData(int index) => _today[index];
}
