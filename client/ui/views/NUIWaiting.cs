using System.Collections;

namespace Client.Ui;

/// <summary>
/// Keeps all touches off while something is under way, and shows it when it takes long. However often it was opened, one closing is enough.
/// </summary>
public sealed class NUIWaiting : NViewBase
{
    private const float Delay = 0.8f;

    private int m_lastOpenFrame = -1;

    /// <summary>Since when the player waits.</summary>
    private double _since;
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
        // Of several answers that come one after the other, each closes it, and the next request opens it again in the same frame.
        if (!Node.ActiveSelf && m_lastOpenFrame != Time.Frame)
            _since = Time.Unscaled;
        if (atOnce || AllShow)
            _since = Time.Unscaled - Delay;
        Node.SetActive(true);
        _show?.Stop();
        _show = StartRoutine(Show());
    }

    public override void ClosePanel()
    {
        if (Node.ActiveSelf)
        {
            m_lastOpenFrame = Time.Frame;
            Pointer.RenewSeries();
        }

        uiObject.SetActive(false);
        forestTree?.Close();
        Node.SetActive(false);
    }

    private IEnumerator Show()
    {
        while (Time.Unscaled - _since < Delay)
            yield return null;

        uiObject.SetActive(true);
        m_animation.Event();
    }
}
