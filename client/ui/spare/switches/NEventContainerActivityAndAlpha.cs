/*
 * Switches the nodes on in list order, starts a fade for each and waits m_timeInterval before the
 * next. A node without a Widget appears at once but still takes its wait.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Fades one node in after the other.</summary>
public sealed class NEventContainerActivityAndAlpha : NEventContainerActivity
{
    public override IEnumerator Event()
    {
        foreach (var node in m_eventObjects)
        {
            node.SetActive(true);
            if (node.Get<Widget>() is { } widget)
                StartRoutine(Sweep.Steps(0, 1, m_timeInterval, alpha => widget.Alpha = alpha));
            yield return m_timeInterval;
        }
    }
}
