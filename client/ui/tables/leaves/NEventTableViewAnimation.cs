using System.Collections;

namespace Client.Ui;

/// <summary>Shows the rows of a table one after the other. Nothing can be touched meanwhile.</summary>
public sealed class NEventTableViewAnimation : NTreeLeaf
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Seconds between two rows.</summary>
    [Authored] public float m_timeInterval { get; set; } = 0.5f;

    /// <summary>Seconds before the first row; the value.</summary>
    public float m_waitTime { get; private set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        m_waitTime = (float)(data.AsNumber() ?? 0);
        StartRoutine(Reveal());
    }

    /// <summary>Rows that weren't shown yet would be missing when the table comes back.</summary>
    protected override void OnDisable()
    {
        foreach (var (_, cell) in m_tableView.GetAllUseCell())
            cell.Node.SetActive(true);
    }

    private IEnumerator Reveal()
    {
        foreach (var (_, cell) in m_tableView.GetAllUseCell())
            cell.Node.SetActive(false);
        yield return m_waitTime;

        using var untouched = new TouchLock();
        for (int row = 0; row < m_tableView.TotalSize; row++)
        {
            if (m_tableView.UseCellByIndex(row) is not { } cell)
                continue;

            Log.Info($"play index ...... {row}");
            cell.Node.SetActive(true);
            yield return m_timeInterval;
        }
    }
}
