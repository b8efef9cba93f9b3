using Raylib_cs;

namespace Desktop;

/// <summary>Makes the engine's voices heard. Long clips are read as they play, short ones are kept ready.</summary>
internal sealed class Mixer : IAudioDevice, IDisposable
{
    /// <summary>So many samples wait in a stream that a slow frame doesn't interrupt the music.</summary>
    private const int StreamAhead = 16384;

    private Mixer()
    {
    }

    /// <summary>Null on a machine without sound, where the game is silent.</summary>
    public static Mixer? Open()
    {
        SoundLibrary.BeQuiet();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady())
            return null;

        Raylib.SetAudioStreamBufferSizeDefault(StreamAhead);
        return new();
    }

    public void Start(Voice voice)
    {
        ISound sound = voice.Clip.Path is { } path ? new StreamSound(path) : new SampleSound(voice.Clip);
        voice.Sounding = sound;
        sound.Follow(voice);
    }

    public void Follow(Voice voice) => ((ISound?)voice.Sounding)?.Follow(voice);

    public void Stop(Voice voice)
    {
        ((ISound?)voice.Sounding)?.Dispose();
        voice.Sounding = null;
    }

    public void Dispose() => Raylib.CloseAudioDevice();
}
