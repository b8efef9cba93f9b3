using System.Collections;

namespace Client.Ui;

/// <summary>
/// Keeps all touches off while something is under way, and shows it when it takes long. However often it was opened, one closing is enough.
/// </summary>
public sealed class NUIWaiting : NViewBase
{
    private const float Delay = 0.8f;

    /// <summary>When the player last saw it.</summary>
    private int m_lastOpenFrame = -1;
    private Routine? _show;

    /// <summary>What the player sees.</summary>
    [Authored] public Node uiObject { get; set; } = null!;

    [Authored] public NEventAnimation1 m_animation { get; set; } = null!;

    /// <summary>Shows at once.</summary>
    public bool AllShow { get; set; }

    public override void OpenPanel(NIntent? data) => Open(atOnce: false, data);

    /// <param name="atOnce">Shows without the delay.</param>
    public void Open(bool atOnce, NIntent? data = null)
    {
        PushOpening(data);
        Node.SetActive(true);
        _show?.Stop();
        _show = StartRoutine(Show(atOnce || AllShow || m_lastOpenFrame == Time.Frame ? 0 : Delay));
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

    private IEnumerator Show(float delay)
    {
        for (double since = Time.Unscaled; Time.Unscaled - since < delay;)
            yield return null;

        uiObject.SetActive(true);
        m_animation.Event();
    }
}
