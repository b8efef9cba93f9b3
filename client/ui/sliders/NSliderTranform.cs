using System.Collections;

namespace Client.Ui;

/// <summary>Leads a bar from one value to another in steps.</summary>
public sealed class NSliderTranform : Component
{
    private const float Step = 0.05f;

    [Authored] public Bar slider { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float timeTransform { get; set; }

    /// <summary>It has come to an end at least once.</summary>
    public bool IsOver { get; private set; }

    public void StartTransformSlider(float fromValue, float toValue)
    {
        StopRoutines();
        StartRoutine(Sweep(fromValue, toValue));
    }

    private IEnumerator Sweep(float from, float to)
    {
        for (int i = 0; i * Step < timeTransform; i++)
        {
            slider.Value = float.Lerp(from, to, i * Step / timeTransform);
            IsOver |= (i + 1) * Step >= timeTransform;
            yield return Step;
        }

        slider.Value = to;
    }
}
