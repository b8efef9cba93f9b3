using System.Collections;

namespace Client.Ui;

/// <summary>Plays a clip with particles and starts the next widget after a certain time.</summary>
public sealed class NEventAnimation3 : NEventAnimation
{
    [Authored] public string m_nextEventKey { get; set; } = "";
    [Authored(Optional = true)] public ParticleSystem[] m_particle { get; set; } = [];

    /// <summary>Seconds.</summary>
    [Authored] public float waitingTime { get; set; } = 1;

    protected override IEnumerator Steps()
    {
        if (m_animation.IsPlaying)
        {
            foreach (var particles in m_particle)
                particles.Play();
            yield return waitingTime;
        }

        Push(m_nextEventKey);
    }
}
