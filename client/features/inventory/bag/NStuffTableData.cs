namespace Client.Features;

/// <summary>The things on the chosen tab of the bag, five to a row.</summary>
public class NStuffTableData : NTableData
{
    private const int Columns = 5;

    private List<StuffInfo> m_stuffInfoList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Shows on an empty tab.</summary>
    [Authored] public Label noneStuffText { get; set; } = null!;

    public override void InitData(object? data)
    {
        m_stuffInfoList = Choose();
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

    /// <summary>The row that an item is in; -1 for none.</summary>
    public int IndexCellByItemId(int itemId) => m_stuffInfoList.FindIndex(stack => stack.ItemId == itemId) is >= 0 and var place ? place / Columns : -1;

    public Node? IconByItemId(int itemId) => IndexCellByItemId(itemId) is >= 0 and var row
        ? (m_tableView.UseCellByIndex(row) as NStuffTableCell)?.StuffByIndex(m_stuffInfoList.FindIndex(stack => stack.ItemId == itemId) % Columns)
        : null;

    public override int CellCount() => (m_stuffInfoList.Count + Columns - 1) / Columns;

    public override object? CellData(int index) => m_stuffInfoList.Skip(index * Columns).Take(Columns).ToList();

    /// <summary>What is to be shown, in its order.</summary>
    protected virtual List<StuffInfo> Choose()
    {
        int tab = Value("_tableIndex").AsInt() ?? 0;
        NGlobal.MGame.ChoosePackageTab = tab;
        return BagOrder.Sorted(tab);
    }
}
