using Raylib_cs;

namespace Desktop;

/// <summary>
/// Makes the engine's voices heard. Long clips are read as they play, short ones are kept ready. A machine without sound may get
/// some later, such as a headset, and what plays by then is heard from there on.
/// </summary>
internal sealed class Mixer : IAudioDevice, IDisposable
{
    /// <summary>So many samples wait in a stream that a slow frame doesn't interrupt the music.</summary>
    private const int StreamAhead = 16384;

    /// <summary>The library loses a file handle with each look in vain, so they come ever more seldom.</summary>
    private const double LongestPause = 300;

    /// <summary>What all sounds are turned down to: the busiest moments add up to more than a loudspeaker can give, and would crackle.</summary>
    private const float Headroom = 0.65f;

    private static float _volume = Headroom;

    private double _pause = 5;
    private double _nextLook;

    public Mixer() => SoundLibrary.BeQuiet();

    public static void Mute(bool mute) => Raylib.SetMasterVolume(_volume = mute ? 0 : Headroom);

    public void Start(Voice voice) => Follow(voice);

    public void Follow(Voice voice)
    {
        if (!HasDevice())
            return;

        voice.Sounding ??= voice.Clip.Path is { } path ? new StreamSound(path) : new SampleSound(voice.Clip);
        ((ISound)voice.Sounding).Follow(voice);
    }

    public void Stop(Voice voice)
    {
        ((ISound?)voice.Sounding)?.Dispose();
        voice.Sounding = null;
    }

    public void Dispose()
    {
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
    }

    private bool HasDevice()
    {
        if (Raylib.IsAudioDeviceReady())
            return true;
        if (SteadyClock.Seconds < _nextLook)
            return false;

        _pause = Math.Min(_pause * 2, LongestPause);
        _nextLook = SteadyClock.Seconds + _pause;
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetAudioStreamBufferSizeDefault(StreamAhead);
        Raylib.SetMasterVolume(_volume);
        return Raylib.IsAudioDeviceReady();
    }
}
