using System.Collections;

namespace Client.Ui;

/// <summary>Lets several containers show their nodes, each when the one before it is done.</summary>
public class NEventOrderActivity : NTreeLeaf
{
    [Authored(Optional = true)] public List<NEventContainerActivity> m_eventActivity { get; set; } = [];

    public virtual IEnumerator CrontabEvent()
    {
        foreach (var container in m_eventActivity)
            yield return StartRoutine(container.Event());
    }

    protected override void TreeData(string? eventKey, object? data) => StartRoutine(CrontabEvent());
}
