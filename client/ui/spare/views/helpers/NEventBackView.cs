/*
 * A click or a value under the key sets the clip to its end at speed -1 and plays it; a routine
 * then waits for it before calling Views.Back.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Plays the panel's entrance backwards and then leads back. Nothing can be touched meanwhile.</summary>
public sealed class NEventBackView : NTreeLeaf
{
    [Authored] public string m_animationName { get; set; } = "";
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => OnClick();

    internal void OnClick()
    {
        if (m_animation.IsPlaying || m_animation[m_animationName] is not { } clip)
            return;

        (clip.Time, clip.Speed) = (clip.Length, -1);
        m_animation.Play(m_animationName);
        StartRoutine(Leave(clip));
    }

    private IEnumerator Leave(ClipState clip)
    {
        using var untouched = new TouchLock();
        while (m_animation.IsPlaying)
            yield return null;

        // Undoes the -1 from OnClick, so that a later play of this clip runs forwards.
        clip.Speed = 1;
        Views.Back();
    }
}
