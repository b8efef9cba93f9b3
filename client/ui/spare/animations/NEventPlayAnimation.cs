using System.Collections;

namespace Client.Ui;

/// <summary>Plays when a button asks for it and then starts the next widget of the panel.</summary>
public sealed class NEventPlayAnimation : NTreeLeaf
{
    [Authored] public ClipPlayer m_animation { get; set; } = null!;
    [Authored] public string m_nextEventKey { get; set; } = "";

    public override void Event()
    {
        m_animation.Play();
        StartRoutine(GoOn());
    }

    private IEnumerator GoOn()
    {
        while (m_animation.IsPlaying)
            yield return null;

        Push(m_nextEventKey);
    }
}
