using System.Collections;

namespace Client.Ui;

/// <summary>Shows a text for a moment; the next one takes its place.</summary>
public sealed class NUITips : NViewBase
{
    private const double SlowestTime = 0.01;

    /// <summary>A held button says the same again in each picture; that soon it doesn't begin anew.</summary>
    private const double Repeated = 0.2;

    private string _said = "";
    private double _saidAt;

    [Authored] public NEventSpriteTextAdaptive m_adaptive { get; set; } = null!;
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float m_timeShow { get; set; } = 1.5f;

    public string Text
    {
        set
        {
            bool goesOn = Node.ActiveSelf && value == _said && Time.Unscaled - _saidAt < Repeated;
            (_said, _saidAt) = (value, Time.Unscaled);
            if (goesOn)
                return;

            StopRoutines();
            Node.SetActive(true);
            m_adaptive.Text(value);
            m_animation.Stop();
            m_animation.Play();
            StartRoutine(Hide());
        }
    }

    /// <summary>In a battle that runs faster there is as much time to read.</summary>
    private IEnumerator Hide()
    {
        for (double since = Time.Unscaled; Time.Unscaled - since < m_timeShow;)
        {
            for (int i = 0; i < m_animation.States.Count; i++)
                m_animation.States[i].Speed = (float)(1 / Math.Max(Time.Scale, SlowestTime));
            yield return null;
        }

        Node.SetActive(false);
    }
}
