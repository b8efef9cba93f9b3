using System.Collections;

namespace Client.Ui;

/// <summary>
/// Keeps all touches off while something is under way, and shows it when it takes long. Every opening starts the delay
/// anew, and one closing is enough.
/// </summary>
public sealed class NUIWaiting : NViewBase
{
    private const float Delay = 0.8f;

    private int m_lastOpenFrame = -1;
    private Routine? _show;

    /// <summary>What the player sees.</summary>
    [Authored] public Node uiObject { get; set; } = null!;

    [Authored] public NEventAnimation1 m_animation { get; set; } = null!;

    /// <summary>Shows at once.</summary>
    public bool AllShow { get; set; }

    public override void OpenPanel(NIntent? data) => Open(atOnce: false);

    /// <param name="atOnce">Shows without the delay.</param>
    public void Open(bool atOnce)
    {
        PushOpening(null);
        Node.SetActive(true);
        _show?.Stop();
        // Closed and opened again within a frame, it stays visible.
        _show = StartRoutine(Show(atOnce || AllShow || m_lastOpenFrame == Time.Frame));
    }

    public override void ClosePanel()
    {
        if (uiObject.ActiveSelf)
            m_lastOpenFrame = Time.Frame;
        if (Node.ActiveSelf)
            Pointer.RenewSeries();
        uiObject.SetActive(false);
        forestTree?.Close();
        Node.SetActive(false);
    }

    private IEnumerator Show(bool atOnce)
    {
        if (!atOnce)
            yield return Delay;

        uiObject.SetActive(true);
        m_animation.Event();
    }
}
