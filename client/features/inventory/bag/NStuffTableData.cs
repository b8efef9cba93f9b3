namespace Client.Features;

/// <summary>The things on the chosen tab of the bag, five to a row.</summary>
public sealed class NStuffTableData : NTableData
{
    private const int Columns = 5;

    private List<StuffInfo> m_stuffInfoList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Shows on an empty tab.</summary>
    [Authored] public Label noneStuffText { get; set; } = null!;

    public override void InitData(object? data)
    {
        int tab = Value("_tableIndex").AsInt() ?? 0;
        NGlobal.MGame.ChoosePackageTab = tab;
        m_stuffInfoList = BagOrder.Sorted(tab);
        noneStuffText.Node.SetActive(m_stuffInfoList.Count == 0);
        m_tableView.TableChange();
        Push("_tableFirstCell", m_stuffInfoList.FirstOrDefault()?.Id ?? 0);
    }

    public override void UpdateData(object? data)
    {
        InitData(data);
        m_tableView.UpdateDrawCell();
    }

    public void TabChange()
    {
        m_tableView.m_scrollView.ResetPosition();
        m_tableView.Init();
        InitData(null);
    }

    public override int CellCount() => (m_stuffInfoList.Count + Columns - 1) / Columns;

    public override object? CellData(int index) => m_stuffInfoList.Skip(index * Columns).Take(Columns).ToList();
}
