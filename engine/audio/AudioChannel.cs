namespace Engine;

/// <summary>Plays its clip, and others once over it.</summary>
public sealed class AudioChannel : Component
{
    private readonly List<Voice> _voices = [];
    private Voice? _main;
    private AudioClip? _clip;
    private bool _loop;

    /// <summary>Another clip ends the one that plays.</summary>
    [Authored(Optional = true)]
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;

            StopMain();
            _clip = value;
        }
    }

    [Authored] public float Volume { get; set; } = 1;

    /// <summary>2 is twice as fast and an octave higher.</summary>
    [Authored] public float Pitch { get; set; } = 1;

    /// <summary>Lower numbers matter more. Only the game's own choice of channels reads it.</summary>
    [Authored] public int Priority { get; set; } = 128;

    [Authored]
    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            if (_main != null)
                _main.Loops = value;
        }
    }

    [Authored] public bool PlayAutomatically { get; set; }

    public bool IsPlaying => _voices.Exists(static v => v.Playing);

    private static Voices Voices => Engine.Loop.Current.Part<Voices>();

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        StopMain();
        if (_clip != null)
            _main = Start(_clip, _loop);
    }

    public void PlayOnce(AudioClip clip) => Start(clip, loops: false);

    public void Stop()
    {
        foreach (var voice in _voices)
            Voices.Stop(voice);
        _voices.Clear();
        _main = null;
    }

    protected internal override void OnEnable()
    {
        if (PlayAutomatically)
            Play();
    }

    protected internal override void OnDisable() => Stop();

    private Voice Start(AudioClip clip, bool loops)
    {
        _voices.RemoveAll(static v => !v.Playing);
        var voice = new Voice(clip, this, loops);
        _voices.Add(voice);
        Voices.Start(voice);
        return voice;
    }

    private void StopMain()
    {
        if (_main is null)
            return;

        Voices.Stop(_main);
        _voices.Remove(_main);
        _main = null;
    }
}
