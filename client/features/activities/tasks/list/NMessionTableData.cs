namespace Client.Features;

/// <summary>The list of tasks of one kind, those that are done first. Its value says which kind.</summary>
public sealed class NMessionTableData : NTableData
{
    private List<int> m_taskList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Shows when nothing is left to do.</summary>
    [Authored] public Node noneText { get; set; } = null!;

    public int MessionType { get; private set; } = -1;

    public override void InitData(object? data)
    {
        var tasks = NGlobal.MTask?.ActivityTask().Select(id => NGlobal.SysActivityList[id]).OfType<NSysActivityList>() ?? [];
        m_taskList =
        [
            .. tasks.Where(task => task.SubType == MessionType)
                .OrderByDescending(task => NGlobal.MTask!.TaskIsComplete(task.ID)).ThenBy(task => task.SortLine).ThenBy(task => task.ID)
                .Select(task => task.ID),
        ];
        noneText.SetActive(m_taskList.Count == 0);
        m_tableView.TableChange();
        m_tableView.ScrollResetPosition();
    }

    public override int CellCount() => m_taskList.Count;

    public override object? CellData(int index) => m_taskList[index];

    /// <summary>The row of a task, if it is in sight.</summary>
    public Node? CellByActivityId(int id) => m_tableView.UseCellByIndex(m_taskList.IndexOf(id))?.Node;

    protected override void TreeData(string? eventKey, object? data)
    {
        MessionType = data.AsInt() ?? -1;
        InitData(data);
    }
}
