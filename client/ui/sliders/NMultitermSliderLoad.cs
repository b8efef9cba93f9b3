using System.Collections;

namespace Client.Ui;

/// <summary>Fills a bar several times in a row.</summary>
public sealed class NMultitermSliderLoad : Component
{
    private const float Pause = 0.2f;

    [Authored] public NSliderTranform sliderTransform { get; set; } = null!;

    public void InitSlider(float value) => sliderTransform.slider.Value = value;

    /// <summary>The last time leads from one value to another; those before it fill the whole bar.</summary>
    public void MultitermSliderStart(int num, float fromNum, float toNum)
    {
        StopRoutines();
        StartRoutine(Run(num, fromNum, toNum));
    }

    private IEnumerator Run(int count, float from, float to)
    {
        for (int i = 1; i <= count; i++)
        {
            sliderTransform.StartTransformSlider(i < count ? 0 : from, i < count ? 1 : to);
            yield return sliderTransform.timeTransform + Pause;
        }
    }
}
