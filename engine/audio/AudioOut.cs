namespace Engine;

/// <summary>The way to the loudspeaker.</summary>
public static class AudioOut
{
    private static Voices Voices => Loop.Current.Part<Voices>();

    /// <summary>Null is silence; everything else goes on as if it were heard.</summary>
    public static IAudioDevice? Device
    {
        get => Voices.Device;
        set => Voices.Device = value;
    }
}
