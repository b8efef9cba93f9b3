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

    public override void OpenPanel(NIntent? data)
    {
        PushOpening(data);
        Node.SetActive(true);
        _show?.Stop();
        _show = StartRoutine(Show());
    }

    public override void ClosePanel()
    {
        uiObject.SetActive(false);
        forestTree?.Close();
        Node.SetActive(false);
    }

    protected override void Update()
    {
        if (uiObject.ActiveSelf)
            m_lastOpenFrame = Time.Frame;
    }

    private IEnumerator Show()
    {
        // Closed and opened again within a frame, it stays visible.
        if (!AllShow && m_lastOpenFrame != Time.Frame)
            yield return Delay;

        uiObject.SetActive(true);
        m_animation.Event();
    }
}
