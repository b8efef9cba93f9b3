using System.Collections;

namespace Client.Ui;

/// <summary>Shows a text for a moment; the next one takes its place.</summary>
public sealed class NUITips : NViewBase
{
    [Authored] public NEventSpriteTextAdaptive m_adaptive { get; set; } = null!;
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float m_timeShow { get; set; } = 1.5f;

    public string Text
    {
        set
        {
            StopRoutines();
            Node.SetActive(true);
            m_adaptive.Text(value);
            m_animation.Stop();
            m_animation.Play();
            StartRoutine(Hide());
        }
    }

    private IEnumerator Hide()
    {
        yield return m_timeShow;
        Node.SetActive(false);
    }
}
