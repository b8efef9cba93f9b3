/*
 * StartTween stops a running count, so that two never write to the label, and starts a linear one.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Lets a label count from one number to another, twenty times a second.</summary>
public sealed class NNumberTween : Component
{
    private const float Step = 0.05f;

    [Authored] public Label label { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float timeScale { get; set; } = 1;

    public void StartTween(int fromNum, int toNum)
    {
        StopRoutines();
        StartRoutine(Count(fromNum, toNum));
    }

    private IEnumerator Count(int from, int to)
    {
        for (float time = 0; time < timeScale; time += Step)
        {
            // From 10 to 20 in 1 second, a time of 0.25 shows 12. The double keeps to - from from
            // overflowing.
            label.Text = (from + (int)(time / timeScale * ((double)to - from))).AsText();
            yield return Step;
        }

        // The loop stops short of the target; with a timeScale of 0 it is skipped, and this shows
        // the target at once.
        label.Text = to.AsText();
    }
}
