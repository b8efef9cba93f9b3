using System.Collections;

namespace Client.Ui;

/// <summary>The steps of a routine that leads a number from one value to another.</summary>
internal static class Sweep
{
    /// <param name="seconds">On the game's clock.</param>
    /// <param name="show">Gets the first value at once.</param>
    public static IEnumerator Steps(float from, float to, float seconds, Action<float> show)
    {
        for (float t = 0; t < seconds; t += Time.Delta)
        {
            show(float.Lerp(from, to, t / seconds));
            yield return null;
        }

        show(to);
    }
}
