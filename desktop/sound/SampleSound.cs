using Raylib_cs;

namespace Desktop;

/// <summary>A short clip. All its playings share the samples.</summary>
internal sealed class SampleSound : ISound
{
    private readonly Sound _sound;

    private bool _started;

    public SampleSound(AudioClip clip)
    {
        var samples = ((Samples)(clip.Uploaded ??= new Samples(clip))).Sound;
        // A broken file has no sound to play, and the library would crash if it were asked to.
        if (Raylib.IsSoundValid(samples))
            _sound = Raylib.LoadSoundAlias(samples);
    }

    public void Follow(Voice voice)
    {
        Raylib.SetSoundVolume(_sound, voice.Volume);
        Raylib.SetSoundPitch(_sound, voice.Pitch);
        if (!_started || voice.Loops && !Raylib.IsSoundPlaying(_sound))
            Raylib.PlaySound(_sound);
        _started = true;
    }

    public void Dispose()
    {
        Raylib.StopSound(_sound);
        Raylib.UnloadSoundAlias(_sound);
    }

    private sealed class Samples : IDisposable
    {
        public Samples(AudioClip clip)
        {
            var wave = Raylib.LoadWaveFromMemory(".wav", clip.File);
            Sound = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
        }

        public Sound Sound { get; }

        public void Dispose() => Raylib.UnloadSound(Sound);
    }
}
