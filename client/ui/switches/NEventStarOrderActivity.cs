using System.Collections;

namespace Client.Ui;

/// <summary>Hides all nodes at a key of its own, and hands on when the last one has been shown.</summary>
public class NEventStarOrderActivity : NEventOrderActivity
{
    [Authored] public string m_eventInitKey { get; set; } = "";
    [Authored] public string m_nextEventKey { get; set; } = "";

    protected virtual IEnumerable<NEventContainerActivity> Containers => m_eventActivity;

    public override IEnumerator CrontabEvent()
    {
        yield return StartRoutine(base.CrontabEvent());
        NGlobal.MGame.MaskTouchEvent(true);
        Push(m_nextEventKey);
    }

    protected override void OnStart()
    {
        if (m_eventInitKey.Length > 0)
            TreeRoot?.AddListener(m_eventInitKey, TreeData2);
    }

    private void TreeData2(string eventKey, object? data)
    {
        foreach (var container in Containers)
            container.Init();
    }
}
