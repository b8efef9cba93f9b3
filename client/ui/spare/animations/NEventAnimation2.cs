using System.Collections;

namespace Client.Ui;

/// <summary>Plays a clip and then starts the next widget of the panel, if it has one.</summary>
public sealed class NEventAnimation2 : NEventAnimation
{
    [Authored] public string m_nextEventKey { get; set; } = "";

    protected override IEnumerator Steps()
    {
        while (m_animation.IsPlaying)
            yield return null;

        if (m_nextEventKey.Length > 0)
            Push(m_nextEventKey);
    }
}
