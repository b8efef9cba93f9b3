using System.Collections;

namespace Client.Ui;

/// <summary>Leads a bar from one value to another in steps.</summary>
public sealed class NSliderTranform : Component
{
    private const float Step = 0.05f;

    [Authored] public Bar slider { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float timeTransform { get; set; }

    /// <summary>It has taken the last step before an end at least once.</summary>
    public bool IsOver { get; private set; }

    public void StartTransformSlider(float fromValue, float toValue)
    {
        StopRoutines();
        StartRoutine(Sweep(fromValue, toValue));
    }

    private IEnumerator Sweep(float from, float to)
    {
        double began = Time.Now;
        // Each step waits for a picture. Slow ones leave steps out, since what follows the bar doesn't wait for it.
        for (float time = 0; time < timeTransform; time = MathF.Max(time + Step, (float)(Time.Now - began)))
        {
            slider.Value = float.Lerp(from, to, time / timeTransform);
            IsOver |= time + Step >= timeTransform;
            yield return Step;
        }

        IsOver = true;
        slider.Value = to;
    }
}
