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

    /// <summary>Plays a sound once on the channel that all such sounds share.</summary>
    public static AudioChannel PlayOnce(AudioClip clip, float volume = 1, float pitch = 1)
    {
        if (!Voices.Shared.Alive())
        {
            var node = new Node("Sounds");
            node.Keep();
            Voices.Shared = node.Add<AudioChannel>();
        }

        var channel = Voices.Shared;
        (channel.Volume, channel.Pitch) = (volume, pitch);
        channel.PlayOnce(clip);
        return channel;
    }
}
