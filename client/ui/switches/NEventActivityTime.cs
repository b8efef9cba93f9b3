/*
 * Hides its object on waking; ShowObj(true) then shows it for m_time seconds by means of a
 * routine.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Shows an object for a moment.</summary>
public sealed class NEventActivityTime : Component
{
    [Authored(Optional = true)] public Node? m_obj { get; set; }

    /// <summary>Seconds.</summary>
    [Authored] public float m_time { get; set; } = 1;

    public void ShowObj(bool isClose)
    {
        if (!isClose)
            return;

        // A call during the wait starts the time anew; the older routine would otherwise hide the
        // object too early.
        StopRoutines();
        StartRoutine(ShowForAMoment());
    }

    protected override void Awake() => m_obj?.SetActive(false);

    private IEnumerator ShowForAMoment()
    {
        m_obj?.SetActive(true);
        yield return m_time;
        m_obj?.SetActive(false);
    }
}
