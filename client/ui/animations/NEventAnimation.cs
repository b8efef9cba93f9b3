using System.Collections;

namespace Client.Ui;

/// <summary>Plays the clip that the value names, or the usual one. Nothing can be touched meanwhile.</summary>
public class NEventAnimation : NTreeLeaf
{
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        m_animation.Play(data is string { Length: > 0 } clip ? clip : null);
        StartRoutine(Run());
    }

    /// <summary>What has to be over before touches come back.</summary>
    protected virtual IEnumerator Steps()
    {
        while (m_animation.IsPlaying)
            yield return null;
    }

    private IEnumerator Run()
    {
        using var untouched = new TouchLock();
        var steps = Steps();
        while (steps.MoveNext())
            yield return steps.Current;
    }
}
