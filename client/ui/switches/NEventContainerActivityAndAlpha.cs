/*
 * Event starts a fade for each node that has a widget and waits m_timeInterval before the next, so
 * a fade lasts about as long as its node's turn.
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
                StartRoutine(FadeIn(widget));
            yield return m_timeInterval;
        }
    }

    private IEnumerator FadeIn(Widget widget)
    {
        for (float time = 0; time < m_timeInterval; time += Time.Delta)
        {
            widget.Alpha = time / m_timeInterval;
            yield return null;
        }

        // The loop stops short of 1, and with an interval of 0 it doesn't run at all.
        widget.Alpha = 1;
    }
}
