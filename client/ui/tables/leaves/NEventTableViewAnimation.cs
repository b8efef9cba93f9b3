using System.Collections;

namespace Client.Ui;

/// <summary>Shows the rows of a table one after the other. Nothing can be touched meanwhile.</summary>
public sealed class NEventTableViewAnimation : LockingLeaf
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

    private IEnumerator Reveal()
    {
        var rows = m_tableView.GetAllUseCell().OrderBy(static c => c.Key).Select(static c => c.Value.Node).ToArray();
        foreach (var row in rows)
            row.SetActive(false);
        yield return m_waitTime;

        Lock();
        foreach (var row in rows)
        {
            row.SetActive(true);
            yield return m_timeInterval;
        }

        Unlock();
    }
}
