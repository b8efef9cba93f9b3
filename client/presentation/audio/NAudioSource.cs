/*
 * Wraps one AudioChannel with a priority, a start time and a fade-out, by which NManagerAudio
 * picks a channel for a new sound. The clip has to be set before Play; Stop either cuts the sound
 * at once or leaves Update to fade and then stop it.
 */
namespace Client.Presentation;

/// <summary>One of the channels that the sounds of a battle share.</summary>
public sealed class NAudioSource : Component
{
    private const float FadeOutTime = 0.5f;

    /// <summary>
    /// The volume given to Play, from which a fade starts; setting Volume directly doesn't change
    /// it.
    /// </summary>
    private float _volume;
    private float _elapsed;

    [Authored] public AudioChannel m_pAudioSource { get; set; } = null!;

    /// <summary>A fade-out is running.</summary>
    public bool IsStoping { get; private set; }

    /// <summary>When it last began, in real time.</summary>
    public double Began { get; private set; }

    public AudioClip? Clip { get => m_pAudioSource.Clip; set => m_pAudioSource.Clip = value; }
    public bool IsPlaying => m_pAudioSource.IsPlaying;
    public int Priority { get => m_pAudioSource.Priority; set => m_pAudioSource.Priority = value; }
    public float Volume { get => m_pAudioSource.Volume; set => m_pAudioSource.Volume = value; }

    public void Play(float fVolume)
    {
        // Cancels a running fade, or Update would go on to silence the new sound.
        IsStoping = false;
        Began = Time.Unscaled;
        _volume = Volume = fVolume;
        m_pAudioSource.Play();
    }

    public void Stop(bool bImmediate)
    {
        if (bImmediate)
        {
            m_pAudioSource.Stop();
            return;
        }

        IsStoping = true;
        _elapsed = 0;
    }

    protected override void Update()
    {
        if (!IsStoping)
            return;

        // A sound begun at 0.8 is at 0.4 after 0.25 seconds; the clamp keeps a late frame from
        // going below 0.
        Volume = _volume * Math.Clamp(1 - _elapsed / FadeOutTime, 0, 1);
        if (_elapsed > FadeOutTime)
        {
            IsStoping = false;
            m_pAudioSource.Stop();
        }

        _elapsed += Time.Delta;
    }
}
